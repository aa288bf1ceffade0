using System.Globalization;
using Game.MetaTable;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Services.Assets;

/// <summary>
/// Hands out sprites, and builds their names by the rules that the art keeps to. A sprite that is missing, or whose kind is not loaded,
/// is null.
/// </summary>
public sealed partial class AtlasService : SingletonComponent<AtlasService>
{
    private readonly Dictionary<AtlasType, AtlasSpriteGetter> _atlasSpriteGetters = [];
    private int _itemBlockUsers;

    /// <summary>For the pictures that rows name. The root service hands them in once they are loaded; until then no row is found.</summary>
    [NotInLayout]
    public MetaTableManager? Tables { get; set; }

    /// <summary>For the portraits of special days.</summary>
    public Func<DateTime> ServerTime { get; set; } = static () => DateTime.UtcNow;

    /// <summary>A kind that is loaded already stays as it is.</summary>
    public AtlasSpriteGetter LoadSpriteAtlas(AtlasType type, string? path = null)
    {
        if (_atlasSpriteGetters.TryGetValue(type, out var getter)) return getter;
        getter = new AtlasSpriteGetter();
        getter.Load(path);
        return _atlasSpriteGetters[type] = getter;
    }

    public void UnloadSpriteAtlas(AtlasType type)
    {
        if (_atlasSpriteGetters.Remove(type, out var getter)) getter.Unload();
    }

    /// <summary>All kinds but the two that only a battle needs.</summary>
    public void LoadCommonAtlas()
    {
        foreach (var type in Enum.GetValues<AtlasType>())
            if (type is not (AtlasType.IngameDynamic or AtlasType.IngameItemBlock)) LoadSpriteAtlas(type);
    }

    /// <summary>Begins to read the pictures of what the player may open next, so that the first page or popup need not wait for them.</summary>
    public static void ReadAhead()
    {
        string[] next = ["Atlases/portraits", "Atlases/profile", "Atlases/helpers", "Atlases/icons", "Atlases/modes"];
        foreach (string atlas in next) _ = ResourceManager.LoadResource<Atlas>(atlas, ResourceManager.Bundle.atlases)?.LoadAsync();
    }

    public void LoadIngameAtlas() => LoadSpriteAtlas(AtlasType.IngameDynamic);

    public void UnloadIngameAtlas() => UnloadSpriteAtlas(AtlasType.IngameDynamic);

    /// <summary>The blocks stay as long as somebody shows them: each call wants its <see cref="UnloadIngameItemBlockAtlas"/>.</summary>
    public void LoadIngameItemBlockAtlas()
    {
        _itemBlockUsers++;
        LoadSpriteAtlas(AtlasType.IngameItemBlock, "Atlases/board");
    }

    public void UnloadIngameItemBlockAtlas()
    {
        if (_itemBlockUsers > 0 && --_itemBlockUsers == 0) UnloadSpriteAtlas(AtlasType.IngameItemBlock);
    }

    private static string Fill(string format, object? value) => string.Format(CultureInfo.InvariantCulture, format, value);

    private Sprite? Get(AtlasType type, string? name) => _atlasSpriteGetters.GetValueOrDefault(type)?.Get(name);
}
