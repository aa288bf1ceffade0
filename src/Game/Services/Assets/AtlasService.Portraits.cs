/*
 * Builds portrait names for heroes, monsters, helpers and customers, and finds them in the kind
 * that fits the size. A hero's name joins the resource id, size and resource type in PortraitName,
 * then a costume suffix. Overloads that take a costume id or special day read the tables first;
 * without Tables they fall back to the normal costume or the ordinary portrait. Ids in names are
 * resource ids, not row ids, so GetUserThumbnail must go through the rows.
 */
using QvEngine.Drawing;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Services.Assets;

/// <summary>Heroes, helpers and customers.</summary>
public sealed partial class AtlasService
{
    /// <summary>
    /// D3 pads the id with zeros to three digits: 7 gives h007_si.
    /// </summary>
    public const string HelperIconFormatString = "h{0:D3}_si";

    /// <summary>
    /// Costume_02 gives _costume_02. Normal, like any value outside the range, gives an empty
    /// suffix and so the plain portrait.
    /// </summary>
    public static string GetCostumeIconName(CostumeType costume) =>
        costume is >= CostumeType.Costume_01 and <= CostumeType.Costume_05 ? "_" + costume.LowerName() : "";

    /// <summary>
    /// A costume without a sprite gives null; there is no step back to the plain portrait.
    /// </summary>
    public Sprite? GetUnitIcon(int id, ResourceType type, CostumeType costume = CostumeType.Normal) =>
        Get(AtlasType.UnitIcon, PortraitName(id, "mi", type) + GetCostumeIconName(costume));

    public Sprite? GetUnitIcon(int id, ResourceType type, int costumeId) => GetUnitIcon(id, type, CostumeOf(costumeId));

    /// <summary>
    /// The portrait of the day comes first and leaves the costume out of its name. Only when there
    /// is no such day or no such sprite is the costume used.
    /// </summary>
    public Sprite? GetUnitIcon(int id, ResourceType type, CostumeType costume, int specialDayId) =>
        GetFestive(AtlasType.UnitIcon, PortraitName(id, "mi", type), specialDayId) ?? GetUnitIcon(id, type, costume);

    /// <summary>Monsters of one kind have a dress for each colour.</summary>
    public Sprite? GetMonsterIcon(MonsterData monster) =>
        GetUnitIcon(monster.ResourceId, monster.FieldResourceType, Tables?.UnitSpineViewRepository.Get(monster.SpineId)?.CostumeType ?? CostumeType.Normal);

    public Sprite? GetUnitLargeIcon(int id, ResourceType type, CostumeType costume = CostumeType.Normal) =>
        Get(AtlasType.UnitLargeIcon, PortraitName(id, "li", type) + GetCostumeIconName(costume));

    public Sprite? GetUnitLargeIcon(int id, ResourceType type, int costumeId) => GetUnitLargeIcon(id, type, CostumeOf(costumeId));

    public Sprite? GetUnitLargeIcon(int id, ResourceType type, CostumeType costume, int specialDayId) =>
        GetFestive(AtlasType.UnitLargeIcon, PortraitName(id, "li", type), specialDayId) ?? GetUnitLargeIcon(id, type, costume);

    public Sprite? GetUnitThumbnail(int id, ResourceType type, CostumeType costume = CostumeType.Normal) =>
        GetThumbnailIcon(PortraitName(id, "thumbnail", type) + GetCostumeIconName(costume));

    public Sprite? GetUnitUsedDeckIcon(int id, ResourceType type, CostumeType costume) => GetUnitThumbnail(id, type, costume);

    public Sprite? GetUnitUsedDeckIcon(int id, ResourceType type, int costumeId) => GetUnitThumbnail(id, type, CostumeOf(costumeId));

    /// <summary>
    /// Helpers begin with h where heroes begin with u, which keeps equal ids apart in the shared
    /// thumbnail kind.
    /// </summary>
    public Sprite? GetHelperThumbnail(int id, ResourceType type) => GetThumbnailIcon($"h{id:D3}_thumbnail_{type.LowerName()}");

    public Sprite? GetHelperIcon(int id) => Get(AtlasType.HelperIcon, Fill(HelperIconFormatString, id));

    public Sprite? GetRaidMonster(int id, ColorType color) => Get(AtlasType.RaidMonster, $"u{id:D3}_raid_{color.LowerName()}");

    public Sprite? GetAdventStageIcon(int resourceId) => GetAdvent($"advent_stage_u{resourceId:D3}");

    public Sprite? GetCustomerLarge(string name) => Get(AtlasType.Customer, "customer_li_" + name);

    public Sprite? GetCustomerSmall(string name) => Get(AtlasType.Customer, "customer_si_" + name);

    public Sprite? GetCustomerFrame(bool isVip) => Get(AtlasType.Customer, isVip ? "customer_frame_vip" : "customer_frame");

    /// <summary>A player's profile picture, by the id of its row.</summary>
    public Sprite? GetUserThumbnail(ThumbnailType thumbnailType, int id) => thumbnailType switch
    {
        ThumbnailType.Hero => ThumbnailOfUnit(id, CostumeType.Normal),
        ThumbnailType.Helper when Tables?.HelperRepository.Get(id) is { } helper => GetHelperThumbnail(helper.ResourceId, ResourceType.Illust),
        ThumbnailType.Costume when Tables?.UnitCostumeRepository.Get(id) is { } costume => ThumbnailOfUnit(costume.UnitId, costume.CostumeType),
        _ => null,
    };

    /// <summary>
    /// Id 12 with size mi begins with u012_mi_; an id of four digits keeps them all.
    /// </summary>
    private static string PortraitName(int id, string size, ResourceType type) => $"u{id:D3}_{size}_{type.LowerName()}";

    /// <summary>
    /// An id without a row counts as the normal costume.
    /// </summary>
    private CostumeType CostumeOf(int costumeId) => Tables?.UnitCostumeRepository.Get(costumeId)?.CostumeType ?? CostumeType.Normal;

    /// <summary>
    /// The time is asked for at each call, so the answer can change while the game runs. A null or
    /// empty day name means no special portrait, and null lets the caller go on to the ordinary
    /// one.
    /// </summary>
    private Sprite? GetFestive(AtlasType atlas, string name, int specialDayId) =>
        Tables?.SpecialDayRepository.GetChangeResourceName(specialDayId, ServerTime()) is { Length: > 0 } day ? Get(atlas, $"{name}_{day}") : null;

    /// <summary>
    /// The unit's row gives the resource id that the sprite is named by; a unit without a row gives
    /// null.
    /// </summary>
    private Sprite? ThumbnailOfUnit(int unitId, CostumeType costume) =>
        Tables?.UnitRepository.Get(unitId) is { } unit ? GetUnitThumbnail(unit.ResourceId, ResourceType.Illust, costume) : null;
}
