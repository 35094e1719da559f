#!/bin/sh
# Chromium keeps no page apart from a machine on which it is the administrator.
HOME=/tmp exec setpriv --reuid=65534 --regid=65534 --clear-groups "${CHROMIUM:-/usr/bin/chromium}" "$@"
