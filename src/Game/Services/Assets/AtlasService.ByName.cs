/*
 * Looks up sprites by their complete name, each method bound to one kind of atlas. The name goes
 * on to Get unchanged: null, empty or unknown names give null, and so does a kind that is not
 * loaded. Methods that build names, such as those for rank marks and guild grades, end here too,
 * so changing a kind here moves them as well.
 */
using QvEngine.Drawing;

namespace Game.Services.Assets;

/// <summary>Sprites whose whole name stands in a table or in the caller.</summary>
public sealed partial class AtlasService
{
    public Sprite? GetCommon(string? name) => Get(AtlasType.UICommon, name);

    public Sprite? GetThumbnailIcon(string? name) => Get(AtlasType.UnitThumbnail, name);

    public Sprite? GetUserInfo(string? name) => Get(AtlasType.UIUserInfoDynamic, name);

    public Sprite? GetUserInfoFlag(string? name) => Get(AtlasType.UIUserInfoBadge, name);

    public Sprite? GetEquipIcon(string? name) => Get(AtlasType.EquipIcon, name);

    /// <summary>
    /// Frames lie in the same kind as the item icons; the overload for an ItemGrade builds its name
    /// and ends here.
    /// </summary>
    public Sprite? GetItemFrame(string? name) => Get(AtlasType.ItemIcon, name);

    public Sprite? GetUISkillIcon(string? name) => Get(AtlasType.UISkillIcon, name);

    public Sprite? GetExpedition(string? name) => Get(AtlasType.UIExpeditionDynamic, name);

    public Sprite? GetHelperBoostIcon(string? name) => Get(AtlasType.HelperCommonDynamic, name);

    public Sprite? GetHelperBonusBlockIcon(string? name) => Get(AtlasType.HelperCommonDynamic, name);

    public Sprite? GetAdvent(string? name) => Get(AtlasType.UIAdventDynamic, name);

    public Sprite? GetStatusIcon(string? name) => Get(AtlasType.StatusEffectIcon, name);

    public Sprite? GetCreatureIcon(string? name) => Get(AtlasType.CreatureIcon, name);

    public Sprite? GetGuildMark(string? name) => Get(AtlasType.UIGuildMark, name);

    public Sprite? GetGuildWar(string? name) => Get(AtlasType.UIGuildWar, name);

    public Sprite? GetGuildDuelStatRate(string? name) => Get(AtlasType.UIGuildDuelStatRateDynamic, name);

    /// <summary>
    /// LoadCommonAtlas leaves this kind out, so the result is null until LoadIngameAtlas has run.
    /// </summary>
    public Sprite? GetIngameDynamic(string? name) => Get(AtlasType.IngameDynamic, name);

    public Sprite? GetEvent(string? name) => Get(AtlasType.UIEventDynamic, name);
}
