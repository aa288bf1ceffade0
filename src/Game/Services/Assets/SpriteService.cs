/*
 * Builds the folder and file name of a picture from a hero, a colour or a number, and loads it
 * from the bundle that belongs to the folder. The named getters only compose a name and end in
 * Get, which alone looks up and fills the dictionary. A result is stored even when it is null, so
 * a second request for the same path does not reach ResourceManager again until OnSceneChanged has
 * emptied the dictionary.
 */
using System.Globalization;
using QvEngine.Drawing;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Services.Assets;

/// <summary>Large single pictures as sprites. They are kept until the scene changes, and so is the knowledge that one is missing.</summary>
public sealed class SpriteService : SingletonComponent<SpriteService>
{
    private const string HeroesBgPath = @"Background\Heroes\";
    private const string FleaMarketImgPath = @"FleaMarket\Images\";
    private const string HeroIllustBgPath = @"Background\HeroIllust\";
    private const string AdventBgPath = @"Background\Advent\";
    private const string UnitInfoPath = @"Background\UnitInfo\";

    private static readonly (string Folder, ResourceManager.Bundle Bundle)[] Bundles =
    [
        (HeroesBgPath, ResourceManager.Bundle.background_heroes),
        (FleaMarketImgPath, ResourceManager.Bundle.fleamarket),
        (HeroIllustBgPath, ResourceManager.Bundle.background_heroillust),
        (AdventBgPath, ResourceManager.Bundle.background_advent),
        (UnitInfoPath, ResourceManager.Bundle.background_unitinfo),
    ];

    private readonly Dictionary<string, Sprite?> _sprites = [];

    /// <param name="folder">With its closing slash.</param>
    public Sprite? Get(string folder, string? name)
    {
        // An empty name would otherwise ask for the bare folder and store that result under it.
        if (string.IsNullOrEmpty(name)) return null;
        if (_sprites.TryGetValue(folder + name, out var known)) return known;
        // The first pair whose folder occurs anywhere in the given one wins, so a longer path
        // around it matches too. When none does, Find gives a default pair, whose bundle is the
        // enum's value 0.
        var bundle = Array.Find(Bundles, pair => folder.Contains(pair.Folder, StringComparison.Ordinal)).Bundle;
        return _sprites[folder + name] = ResourceManager.LoadResource<Sprite>(folder + name, bundle);
    }

    /// <summary>Where a hero is at home. Heroes of six stars have a place of their own.</summary>
    public Sprite? GetHeroesBg(UnitData unit) =>
        unit.BirthGrade == BirthGrade.Star6 ? GetHeroesBg(string.Create(CultureInfo.InvariantCulture, $"u{unit.ResourceId:D3}")) : GetHeroesBg(unit.ColorType);

    /// <summary>Where heroes of a colour are at home.</summary>
    public Sprite? GetHeroesBg(ColorType color) => GetHeroesBg(color.LowerName());

    public Sprite? GetHeroesBg(string name) => Get(HeroesBgPath, "bg_heroes_" + name);

    public Sprite? GetFleaMarketImg(string? name) => Get(FleaMarketImgPath, name);

    public Sprite? GetIllustBg(string? name) => Get(HeroIllustBgPath, name);

    public Sprite? GetAdventBg(string? name) => Get(AdventBgPath, name);

    public Sprite? GetUnitInfoBg(ColorType color) => Get(UnitInfoPath, $"unit_info_{color.LowerName()}_bg");

    public Sprite? GetUnitInfoCenterBg(ColorType color) => Get(UnitInfoPath, $"unit_info_{color.LowerName()}_center_bg");

    public Sprite? GetUnitInfoFloor(ColorType color) => Get(UnitInfoPath, $"unit_info_{color.LowerName()}_floor");

    /// <summary>
    /// The number is padded to three digits: 7 gives unit_info_u007_bg, while 1234 keeps all four.
    /// </summary>
    public Sprite? GetUnitInfoBg(int resourceId) => Get(UnitInfoPath, $"unit_info_u{resourceId:D3}_bg");

    public Sprite? GetUnitInfoCenterBg(int resourceId) => Get(UnitInfoPath, $"unit_info_u{resourceId:D3}_center_bg");

    public Sprite? GetUnitInfoFloor(int resourceId) => Get(UnitInfoPath, $"unit_info_u{resourceId:D3}_floor");

    public void OnSceneChanged()
    {
        // Unloading comes before clearing, because the dictionary is the only record here of what
        // was loaded. Missing pictures are passed on as null.
        foreach (var sprite in _sprites.Values) ResourceManager.UnLoadResource(sprite);
        _sprites.Clear();
    }
}
