/*
 * Keys for groups of sprites, numbered in two runs: one counts up from 0, the other from 1000.
 */
namespace Game.Services.Assets;

/// <summary>The groups of sprites that are loaded and let go together.</summary>
public enum AtlasType
{
    UnitIcon,
    UnitLargeIcon,
    UnitThumbnail,
    UICommon,
    UnitCommonDynamic,
    ItemIcon,
    EquipIcon,
    LeagueSprite,
    ShopDynamicSprite,
    HelperIcon,
    HelperCommonDynamic,
    UIGuildMark,
    UIGuildWar,
    UIAdventDynamic,
    UIExpeditionDynamic,
    UISkillIcon,
    RaidMonster,
    Customer,
    Packageshop,
    UIUserInfoDynamic,
    UIUserInfoBadge,
    CreatureIcon,
    UITavernDynamic,
    UIEventDynamic,
    UIGuildDuelStatRateDynamic,
    /// <summary>
    /// Starts the second run, so StatusEffectIcon is 1001; members added above leave these values
    /// alone.
    /// </summary>
    IngameDynamic = 1000,
    StatusEffectIcon,
    IngameItemBlock,
}
