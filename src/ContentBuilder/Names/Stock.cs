using ContentBuilder.Atlases;
using ContentBuilder.Figures;
using ContentBuilder.Posters;
using ContentBuilder.Scenes;
using ContentBuilder.Sounds.Script;
using ContentBuilder.Steps;
using QvCore.Puzzle.Maps;
using QvMetaTable.Marks;

namespace ContentBuilder.Names;

/// <summary>All that the builder makes or ships, found by the rules by which the game looks for it. Nothing is painted or played for this.</summary>
internal sealed class Stock
{
    private static readonly HashSet<string> Shortcuts =
    [
        "SummonLobby", "MoveLegendGacha", "ShopNormal", "ShopLeagueWar", "ShopGuild", "GuildLobby", "GuildRaidLobby", "GuildWarLobby", "GuildWarBattleField",
        "InventoryCategoryAll", "InventoryCategoryHero", "InventoryCategoryBoost", "InventoryCategoryConsume", "InventoryCategoryEtc", "InventoryUse#",
        "AdventLobby", "AdventLobby#", "AdventShop", "TowerLobby", "LeagueWarLobby", "CampaignLobby", "MarketLobby", "EnergyLobby", "HeroList", "SkyIslandLobby", "ExpeditionLobby",
        "PackageShopSeasonPass", "PackageShopBuyDia", "MovePackageShop", "MovePackageShop#", "UserInfoLobby", "MoveEvent", "MoveEvent#", "NoticeLobby", "MoveNoticeMainBanner#",
    ];

    private readonly HashSet<string> _sprites = AnyCase(AtlasBook.All.SelectMany(atlas => atlas.Sprites()).Select(sprite => sprite.Name));
    private readonly HashSet<string> _skeletons = AnyCase(FigureBook.All.SelectMany(figure => figure.Names));
    private readonly HashSet<string> _downloads = [.. DownloadBook.All.Select(download => $"{download.Family}/{download.Picture.Name}")];
    private readonly HashSet<string> _pictures;
    private readonly HashSet<string> _files;
    private readonly HashSet<string> _music;
    private readonly HashSet<string> _sounds;
    private readonly Dictionary<string, Sheet> _sheets;
    private readonly Dictionary<string, HashSet<string>> _keys = [];

    public Stock(ContentFolder content, IEnumerable<Sheet> sheets)
    {
        var book = new SoundBook(content.Files("Sounds", "*.txt"));
        _music = AnyCase(book.All("music").SelectMany(music => music.LinesOf("as")).SelectMany(line => line.Words.Skip(1)));
        _sounds = AnyCase(book.All("sound").SelectMany(sound => sound.Head.Words.Skip(1)));
        _pictures = AnyCase(PictureBook.With(content).Select(picture => picture.Name));
        _files = AnyCase(content.Files("").Select(file => Bare(content.NameOf(file))));
        _sheets = sheets.ToDictionary(sheet => sheet.Table);
    }

    /// <summary>Null for a mark that is unknown here.</summary>
    public bool? Has(ColumnMarkAttribute mark, string name) => mark switch
    {
        StringKeyAttribute => KeysOf("string_data").Contains(name),
        ScriptKeyAttribute => KeysOf("script_data").Contains(name),
        RowKeyAttribute key => key.Tables.Any(table => KeysOf(table).Contains(name)),
        SpriteNameAttribute => _sprites.Contains(name) || _pictures.Contains(name),
        PictureNameAttribute => _pictures.Contains(name) || _pictures.Contains(Path.GetFileName(name)),
        DownloadNameAttribute => _downloads.Contains(name),
        SkeletonNameAttribute => _skeletons.Contains(name),
        LayoutNameAttribute => _files.Contains("Layouts/" + name),
        DataNameAttribute => _files.Contains(name),
        MapNameAttribute => _files.Contains(Bare(PuzzleMapData.PathOf(name))),
        MusicNameAttribute => _music.Contains(name),
        SoundNameAttribute => _sounds.Contains(name),
        FilmNameAttribute => name == Path.GetFileName(FilmStep.File),
        ShortcutAttribute => Shortcuts.Contains(char.IsAsciiDigit(name[^1]) ? name.TrimEnd([.. "0123456789"]) + "#" : name),
        _ => null,
    };

    /// <param name="place">A table, whose ids are meant, or TABLE.COLUMN.</param>
    private HashSet<string> KeysOf(string place)
    {
        if (_keys.TryGetValue(place, out HashSet<string>? known)) return known;
        string[] parts = place.Split('.');
        Sheet sheet = _sheets[parts[0]];
        return _keys[place] = parts.Length > 1 ? sheet.ValuesOf(parts[1]) : [.. sheet.Rows.Select(row => row.Id)];
    }

    private static HashSet<string> AnyCase(IEnumerable<string> names) => new(names, StringComparer.OrdinalIgnoreCase);

    private static string Bare(string file) => Path.ChangeExtension(file, null);
}
