using QvEngine.Drawing;

namespace Game.GameService.Resources;

/// <summary>
/// Hands out sprites, and builds their names by the rules that the art keeps to. A sprite that is missing, or whose kind is not loaded,
/// is null.
/// </summary>
public sealed partial class AtlasService : SingletonComponent<AtlasService>
{
    private readonly Dictionary<AtlasType, AtlasSpriteGetter> _atlasSpriteGetters = [];

    public bool IsLoadIngameItemBlockAtlas => _atlasSpriteGetters.ContainsKey(AtlasType.IngameItemBlock);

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

    public void LoadIngameAtlas() => LoadSpriteAtlas(AtlasType.IngameDynamic);

    public void UnloadIngameAtlas() => UnloadSpriteAtlas(AtlasType.IngameDynamic);

    public void LoadIngameItemBlockAtlas() => LoadSpriteAtlas(AtlasType.IngameItemBlock, "Atlases/board");

    public void UnloadIngameItemBlockAtlas() => UnloadSpriteAtlas(AtlasType.IngameItemBlock);

    private Sprite? Get(AtlasType type, string? name) => _atlasSpriteGetters.GetValueOrDefault(type)?.Get(name);
}
