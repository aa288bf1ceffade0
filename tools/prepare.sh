# Sourced by ./play, ./test and ./bench: brings what the machine lacks, then builds code and content, but only after a change.
set -euo pipefail
cd "$(dirname "${BASH_SOURCE[0]}")/.."
export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1

packages=(fonts-noto-cjk fonts-noto-cjk-extra libfontconfig1 ffmpeg
    libgl1 libegl1 libgl1-mesa-dri libx11-6 libxext6 libxcursor1 libxi6 libxrandr2 libxss1 libxkbcommon0 libasound2 libpulse0)

say() { printf '%s\n' "$*" >&2; }

install_packages() {
    command -v dpkg-query >/dev/null || return 0
    local missing=() package
    local installed
    installed=$(dpkg-query -W -f '${Package} ${db:Status-Status}\n' 2>/dev/null || true)
    for package in "${packages[@]}"; do
        # Newer releases of Debian call some libraries by a longer name, such as libasound2t64.
        grep -qE "^$package(t64)? installed$" <<<"$installed" || missing+=("$package")
    done
    [ ${#missing[@]} -gt 0 ] || return 0

    local root=()
    if [ "$(id -u)" -ne 0 ]; then
        if sudo -n true 2>/dev/null; then root=(sudo -n); else
            say "These system packages are missing: ${missing[*]}"
            say "Install them with:  sudo apt-get install ${missing[*]}"
            exit 1
        fi
    fi
    say "Installing ${missing[*]} ..."
    "${root[@]}" env DEBIAN_FRONTEND=noninteractive apt-get update -qq >/dev/null
    "${root[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends "${missing[@]}" >/dev/null
}

# A file that is newer than the stamp, or a folder in which one came or went.
changed_since() {
    [ -e "$1" ] || return 0
    local stamp=$1
    shift
    [ -n "$(find "$@" \( -name bin -o -name obj -o -name TestResults \) -prune -o -newer "$stamp" -print -quit)" ]
}

# prepare NAME PROJECT: builds the project and the content if anything changed since the last time under this name.
# Under the name "play" it also compiles the game ahead, into build/game.
prepare() {
    local stamp=build/$1.stamp
    changed_since "$stamp" src tests content tools ./*.props ./*.targets global.json .editorconfig || return 0
    mkdir -p build
    # The folders that a first build makes would otherwise look like a change afterwards.
    for project in src/*/*.csproj tests/*/*.csproj; do mkdir -p "${project%/*}/bin" "${project%/*}/obj"; done
    touch "$stamp.new"
    command -v dotnet >/dev/null || { say "The .NET SDK 10 is missing: install the package dotnet-sdk-10.0."; exit 1; }
    install_packages
    say "Building the code ..."
    dotnet msbuild "$2" -restore -m -p:Configuration=Release -v:q -nologo >&2
    if [ "$1" = play ]; then dotnet msbuild src/App -t:Publish -p:NoBuild=true -p:Configuration=Release -v:q -nologo >&2; fi
    say "Building the content ..."
    dotnet src/ContentBuilder/bin/Release/net10.0/ContentBuilder.dll >&2
    mv "$stamp.new" "$stamp"
}
