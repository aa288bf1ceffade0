# Sourced by ./play, ./test and ./bench: brings what the machine lacks, then builds code and content, but only after a change.
set -euo pipefail
cd "$(dirname "${BASH_SOURCE[0]}")/.."
export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1 DOTNET_CLI_UI_LANGUAGE=en

packages=(fonts-noto-cjk fonts-noto-cjk-extra fonts-noto-color-emoji libfontconfig1 ffmpeg
    libgl1 libegl1 libgl1-mesa-dri libx11-6 libxext6 libxcursor1 libxi6 libxrandr2 libxss1 libxkbcommon0 libasound2 libpulse0)

# The content's builder renews its last line, which may still stand there.
say() {
    [ ! -t 2 ] || printf '\r\e[K' >&2
    printf '%s\n' "$*" >&2
}

# Newer releases call some libraries by a longer name, such as libasound2t64.
name_here() {
    if apt-cache show "${1}t64" >/dev/null 2>&1; then echo "${1}t64"; else echo "$1"; fi
}

install_packages() {
    command -v dpkg-query >/dev/null || return 0
    local missing=() names=() package
    local installed
    installed=$(dpkg-query -W -f '${Package} ${db:Status-Status}\n' 2>/dev/null || true)
    for package in "${packages[@]}"; do
        grep -qE "^$package(t64)? installed$" <<<"$installed" || missing+=("$package")
    done
    [ ${#missing[@]} -gt 0 ] || return 0

    local root=()
    if [ "$(id -u)" -ne 0 ]; then
        if sudo -n true 2>/dev/null; then root=(sudo -n); else
            for package in "${missing[@]}"; do names+=("$(name_here "$package")"); done
            say "These system packages are missing: ${names[*]}"
            say "Install them with:  sudo apt-get install ${names[*]}"
            exit 1
        fi
    fi
    say "Installing ${missing[*]} ..."
    ${root[@]+"${root[@]}"} env DEBIAN_FRONTEND=noninteractive apt-get update -qq >/dev/null
    for package in "${missing[@]}"; do names+=("$(name_here "$package")"); done
    ${root[@]+"${root[@]}"} env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends "${names[@]}" >/dev/null
}

# A file that is newer than the stamp, or a folder in which one came or went. A stamp from another checkout does not count.
changed_since() {
    local stamp=$1
    shift
    [ "$(cat "$stamp" 2>/dev/null)" = "$PWD" ] || return 0
    [ -n "$(find "$@" \( -name bin -o -name obj -o -name TestResults \) -prune -o -newer "$stamp" -print -quit)" ]
}

# One at a time: two builds would write the same files. What they start does not inherit the lock, or a compiler that stays would keep it.
alone() {
    mkdir -p build
    {
        if command -v flock >/dev/null && ! flock -n 9; then
            say "Something else is being built here. Waiting for it ..."
            flock 9
        fi
        "$@" 9>&-
    } 9>>build/lock
}

settings=(Directory.Build.props Directory.Build.targets Directory.Packages.props global.json)
engine=(src/QvApiModels src/QvCore src/QvEngine src/QvMetaTable src/QvValues src/QvAnalyzers)
game=("${engine[@]}" src/App src/Game src/LocalServer src/QvClient src/Showings)
painters=("${engine[@]}" src/ContentBuilder)

# compile PROJECT STAMP...: builds a project, a selection or the solution, and sets the stamps of all that it holds.
compile() {
    local project=$1 restore=() stamp
    shift
    mkdir -p build
    # The folders that a first build makes would otherwise look like a change afterwards.
    for folder in src/*/*.csproj tests/*/*.csproj; do mkdir -p "${folder%/*}/bin" "${folder%/*}/obj"; done
    for stamp in "$@"; do echo "$PWD" >"build/$stamp.new"; done
    command -v dotnet >/dev/null || { say "The .NET SDK 10 is missing: install the package dotnet-sdk-10.0."; exit 1; }
    for stamp in "$@"; do
        if [ ${#restore[@]} -eq 0 ] && changed_since "build/$stamp.stamp" "${settings[@]}" src/*/*.csproj tests/*/*.csproj; then
            install_packages
            restore=(-restore)
        fi
    done
    say "Building the code ..."
    dotnet msbuild "$project" ${restore[@]+"${restore[@]}"} -m -p:Configuration=Release -v:q -nologo >&2
    for stamp in "$@"; do mv "build/$stamp.new" "build/$stamp.stamp"; done
}

# Paints and copies only what changed.
build_content() {
    [ build/painters.stamp -nt build/content.stamp ] || changed_since build/content.stamp content || return 0
    begin_content
    end_content
}

begin_content() {
    echo "$PWD" >build/content.new
    say "Building the content ..."
    # Painters take and leave memory for large pictures all the time. To keep it saves a tenth of their work.
    MALLOC_MMAP_THRESHOLD_=33554432 MALLOC_TRIM_THRESHOLD_=4000000000 dotnet src/ContentBuilder/bin/Release/net10.0/ContentBuilder.dll >&2 &
    painting=$!
    # Whoever breaks off, or has a fault in the code, shall not have it run on.
    trap 'kill "$painting" 2>/dev/null || true' EXIT
}

end_content() {
    wait "$painting"
    trap - EXIT
    # What the builder found missing is said again at the next start, until nothing is.
    [ -s build/package/unfinished.txt ] || mv build/content.new build/content.stamp
}

# prepare_game FOLDER: what the game needs to run from there, for which nobody should wait longer than for the change itself.
prepare_game() {
    local due=()
    if changed_since build/game.stamp "${settings[@]}" "${game[@]}"; then due+=(game); fi
    if changed_since build/painters.stamp "${settings[@]}" "${painters[@]}"; then due+=(painters); fi
    if [ "${due[*]-}" = "game painters" ] && [ ! -e build/content.stamp ]; then
        # Painting everything takes longer than all the rest, which is made meanwhile.
        compile src/ContentBuilder painters
        begin_content
        compile src/App game
        make_ready "$1"
        end_content
        return
    fi
    case "${due[*]-}" in
        game) compile src/App game ;;
        painters) compile src/ContentBuilder painters ;;
        ?*) compile tools/Play.slnf game painters ;;
    esac
    build_content
    make_ready "$1"
}

make_ready() { [ "$1" != build/game ] || compile_ahead; }

# The game's code as machine code, in build/game: it starts sooner and its first battle does not stutter.
compile_ahead() {
    [ build/game.stamp -nt build/ahead.stamp ] || [ ! -e build/game/App.dll ] || return 0
    say "Making the game fast ..."
    # Made apart and then moved into place. Where one was broken off, torn files would count as whole for ever.
    [ ! -e build/game.fresh ] || rm -rf build/game.fresh src/App/obj/Release/net10.0/R2R
    mkdir -p build/game.fresh
    dotnet msbuild src/App -t:Publish -p:NoBuild=true -p:Configuration=Release -p:PublishDir=../../build/game.fresh/ -v:q -nologo >&2
    rm -rf build/game
    mv build/game.fresh build/game
    touch build/ahead.stamp
}

# Everything, with the tests and benchmarks.
prepare_all() {
    if changed_since build/all.stamp "${settings[@]}" src tests; then compile Qv.slnx all game painters; fi
    build_content
}
