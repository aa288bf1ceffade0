/*
 * Finds icons for items, currencies, prices and quests, and the slots and frames drawn around
 * them. Icon lookups take a size format and a resource name; prices and currencies first go
 * through the tables to reach that name, and most end in ItemIcon, which tries a placeholder when
 * the sprite is missing. Slots and frames get their names from a grade, or from a reinforce level
 * that is first turned into a grade. Without Tables no row is found, so quests give null and items
 * the placeholder.
 */
using QvEngine.Drawing;
using QvMetaTable.Defines;

namespace Game.Services.Assets;

/// <summary>Items, prices and the slots in which they lie.</summary>
public sealed partial class AtlasService
{
    public const string ItemLargeIconFormat = "itemicon_li_{0}";
    public const string ItemMediumIconFormat = "itemicon_mi_{0}";
    public const string ItemSmallIconFormat = "itemicon_si_{0}";
    private const string NoIcon = "na";

    public Sprite? GetItemSmallIcon(string? icon) => ItemIcon(ItemSmallIconFormat, icon);

    public Sprite? GetItemMediumIcon(string? icon) => ItemIcon(ItemMediumIconFormat, icon);

    public Sprite? GetItemLargeIcon(string? icon) => ItemIcon(ItemLargeIconFormat, icon);

    /// <summary>
    /// An icon without an extra large sprite, or a null one, falls back to the large placeholder
    /// itemicon_li_na, not to its own large icon.
    /// </summary>
    public Sprite? GetItemXLargeIcon(string? icon) => Get(AtlasType.ItemIcon, "itemicon_xli_" + icon) ?? GetItemLargeIcon(NoIcon);

    /// <summary>
    /// An unknown quest gives null, but a quest whose resource has no sprite shows gold.
    /// </summary>
    public Sprite? GetQuestLargeIcon(int questId) =>
        Tables?.QuestRepository.Get(questId) is { } quest ? ItemIcon(ItemLargeIconFormat, quest.QuestPointResource, "gold") : null;

    /// <summary>
    /// An id below 1 gives null, not the placeholder. Otherwise the energy table is asked first,
    /// then the currency's item; an id in neither is looked up as item 0.
    /// </summary>
    public Sprite? GetCurrencySmallIcon(int currencyId) => CurrencyIcon(ItemSmallIconFormat, currencyId);

    public Sprite? GetCurrencyMediumIcon(int currencyId) => CurrencyIcon(ItemMediumIconFormat, currencyId);

    public Sprite? GetCurrencyLargeIcon(int currencyId) => CurrencyIcon(ItemLargeIconFormat, currencyId);

    public Sprite? GetPriceSmallIcon(RewardType type, int id) => PriceIcon(ItemSmallIconFormat, type, id);

    public Sprite? GetPriceMediumIcon(RewardType type, int id) => PriceIcon(ItemMediumIconFormat, type, id);

    public Sprite? GetPriceLargeIcon(RewardType type, int id) => PriceIcon(ItemLargeIconFormat, type, id);

    public Sprite? GetItemFrame(ItemGrade grade) => GetItemFrame("itemslot_" + Rarity(grade));

    public Sprite? GetItemLargeFrame(ItemGrade grade) => GetItemFrame("itemslot_li_" + Rarity(grade));

    public Sprite? GetIngameBoostFrame(ItemGrade grade) => GetIngameDynamic("ingame_helper_boost_slot_" + Rarity(grade));

    /// <summary>
    /// Takes the grade's own name without Rarity, so Star4 is not turned into rare here.
    /// </summary>
    public Sprite? GetHelperBoostBg(ItemGrade grade) => Get(AtlasType.HelperCommonDynamic, "boost_item_slot_" + grade.LowerName());

    /// <summary>
    /// Only Star1 to Star5 have a frame; any other grade, Star6 included, throws.
    /// </summary>
    public Sprite? GetHelperFrame(BirthGrade grade) => Get(AtlasType.HelperCommonDynamic, grade switch
    {
        >= BirthGrade.Star1 and <= BirthGrade.Star3 => "helper_frame_small_01",
        BirthGrade.Star4 => "helper_frame_small_02",
        BirthGrade.Star5 => "helper_frame_small_03",
        _ => throw new ArgumentOutOfRangeException(nameof(grade), $"{grade}에 대해 정의되지 않음"),
    });

    /// <summary>
    /// Levels up to 4 are Common, 5 to 9 Uncommon, 10 to 14 Rare, exactly 15 Unique, and 16 or more
    /// Epic.
    /// </summary>
    public static ItemGrade GetEquipSlotItemGrade(int reinforceLevel) => reinforceLevel switch
    {
        < 5 => ItemGrade.Common,
        < 10 => ItemGrade.Uncommon,
        < 15 => ItemGrade.Rare,
        15 => ItemGrade.Unique,
        _ => ItemGrade.Epic,
    };

    /// <summary>
    /// A grade outside Uncommon to Epic counts as Common, so there is always a name.
    /// </summary>
    public static string GetEquipSlotImgName(ItemGrade grade) =>
        "equip_slot_" + (grade is >= ItemGrade.Uncommon and <= ItemGrade.Epic ? grade : ItemGrade.Common).LowerName();

    public Sprite? GetEquipItemSlotBg(int level) => Get(AtlasType.UnitCommonDynamic, GetEquipSlotImgName(GetEquipSlotItemGrade(level)));

    public Sprite? GetEquipItemSlotCategory(int level, ItemCategory category) =>
        Get(AtlasType.UnitCommonDynamic, $"{GetEquipSlotImgName(GetEquipSlotItemGrade(level))}_{category.LowerName()}");

    /// <summary>
    /// Brings star grades onto the rarity names that the slots use: Star4 gives itemslot_rare, and
    /// Star1 and Star2 share common. Other grades keep their own name.
    /// </summary>
    private static string Rarity(ItemGrade grade) => (grade switch
    {
        ItemGrade.Star1 or ItemGrade.Star2 => ItemGrade.Common,
        ItemGrade.Star3 => ItemGrade.Uncommon,
        ItemGrade.Star4 => ItemGrade.Rare,
        ItemGrade.Star5 => ItemGrade.Unique,
        ItemGrade.Star6 => ItemGrade.Epic,
        _ => grade,
    }).LowerName();

    /// <summary>
    /// A null icon fills the format with nothing, finds no sprite and so leads to the fallback. The
    /// result is null only if the fallback is missing too or the kind is not loaded.
    /// </summary>
    private Sprite? ItemIcon(string format, string? icon, string otherwise = NoIcon) =>
        Get(AtlasType.ItemIcon, Fill(format, icon)) ?? Get(AtlasType.ItemIcon, Fill(format, otherwise));

    /// <summary>
    /// An item without a row has a null icon, which ItemIcon turns into the placeholder.
    /// </summary>
    private Sprite? IconOfItem(string format, int itemId) => ItemIcon(format, Tables?.ItemRepository.Get(itemId)?.IconResource);

    /// <summary>Energy is bought and spent like money, and has an icon of its own.</summary>
    private Sprite? CurrencyIcon(string format, int currencyId) =>
        currencyId < 1 ? null
        : Tables?.ApCurrencyRepository.Get(currencyId) is { } energy ? ItemIcon(format, energy.IconResource)
        : IconOfItem(format, Tables?.CurrencyRepository.Get(currencyId)?.ItemId ?? 0);

    private Sprite? PriceIcon(string format, RewardType type, int id) => type switch
    {
        RewardType.Item => IconOfItem(format, id),
        RewardType.Currency => CurrencyIcon(format, id),
        _ => GetItemSmallIcon(NoIcon),
    };
}
