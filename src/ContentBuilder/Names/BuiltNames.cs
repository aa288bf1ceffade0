/*
 * Turns one table row into the names composed from its cells, each with the column it comes from
 * and the mark that tells what kind of thing is named. Of chooses a rule by the row's type, and
 * the longer rules stand in methods of their own that it calls. Some rules look up heroes,
 * monsters or events in the tables given to the constructor, so these have to be loaded before the
 * names are enumerated.
 */
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Marks;
using QvMetaTable.Tables;
using QvMetaTable.Tables.Client;

namespace ContentBuilder.Names;

/// <summary>The names that the game builds from numbers, or from several cells of a row.</summary>
internal sealed class BuiltNames(MetaTableService tables)
{
    /// <summary>
    /// The marks serve here as plain values that travel with a name, so that whoever receives it
    /// knows which kind of thing to look for.
    /// </summary>
    private static readonly SpriteNameAttribute Sprite = new();
    private static readonly SkeletonNameAttribute Skeleton = new();
    private static readonly DownloadNameAttribute Download = new();
    private static readonly string[] PortraitSizes = ["li", "mi", "thumbnail"];
    /// <summary>
    /// Names for a special day are built in these sizes only, without the thumbnail that heroes and
    /// costumes have.
    /// </summary>
    private static readonly string[] CardSizes = ["li", "mi"];

    /// <summary>
    /// A unit's row shares its path with the heroes' figures, so a change to UnitFigure moves both.
    /// The resource name goes in as it stands, spaces included.
    /// </summary>
    public static string FigureOf(NpcSpineViewData row) => row.ResourceType == NpcResourceType.Unit
        ? UnitFigure(row.ClassType, row.ResourceName, row.IllustType, row.CostumeType)
        : $"{row.ResourceType}/{row.ResourceName}/{row.ResourceName}_SkeletonData";

    /// <summary>
    /// A row type without an arm, or one whose guard fails, gives an empty list. A unit's figure is
    /// listed under both of its columns because both go into the name, and NameCheck goes by the
    /// column to see which ones a rule covers. The helper's guard holds for every row and only
    /// binds the name for use in folder and file: number 7 and "Red Fox" give h007_RedFox.
    /// </summary>
    public IEnumerable<(string Column, ColumnMarkAttribute Mark, string Name)> Of(object any) => any switch
    {
        UnitSpineViewData row => new[] { nameof(row.UnitName), nameof(row.ResourceNum) }.Select(column =>
            (column, (ColumnMarkAttribute)Skeleton, UnitFigure(row.ClassType, $"u{row.ResourceNum}_{Closed(row.UnitName)}", row.IllustType, row.CostumeType))),
        NpcSpineViewData row => [(nameof(row.ResourceName), Skeleton, FigureOf(row))],
        HelperSpineData row when $"h{row.ResourceNum:D3}_{Closed(row.ResourceName)}" is var name => [(nameof(row.ResourceName), Skeleton, $"Helper/{name}/{name}_SkeletonData")],
        EventPartMissionSubData { ResourceName.Length: > 0 } row => [IsTalk(row.GroupNum)
            ? (nameof(row.ResourceName), Skeleton, $"FleaMarket/Spine/Customer/{row.ResourceName}/minimi_{row.ResourceName}_SkeletonData")
            : (nameof(row.ResourceName), Sprite, row.ResourceName)],
        UnitData row => PortraitSizes.Select(size => (nameof(row.ResourceId), (ColumnMarkAttribute)Sprite, $"u{row.ResourceId:D3}_{size}_illust")),
        UnitCostumeData row => OfCostume(row),
        SpecialDayData row => tables.UnitRepository.GetValues().Where(hero => hero.SpecialDayId == row.Id).SelectMany(hero => CardSizes.Select(size =>
            (nameof(row.ChangeResourceName), (ColumnMarkAttribute)Sprite, $"u{hero.ResourceId:D3}_{size}_illust_{row.ChangeResourceName}"))),
        MonsterData row => [(nameof(row.ResourceId), Sprite, $"u{row.ResourceId:D3}_mi_{row.FieldResourceType}")],
        HelperData row => [(nameof(row.ResourceId), Sprite, $"h{row.ResourceId:D3}_si"), (nameof(row.ResourceId), Sprite, $"h{row.ResourceId:D3}_thumbnail_illust")],
        GuildRaidBossData row => [(nameof(row.MonsterId), Sprite, $"u{ResourceOf(row.MonsterId):D3}_raid_{ColorOf(row.MonsterId)}")],
        AdventBossData row => [(nameof(row.MonsterId), Sprite, $"advent_stage_u{ResourceOf(row.MonsterId):D3}")],
        AdventLobbyData row => OfParade(row.AdventType.ToString().ToLowerInvariant()).Select(name => (nameof(row.AdventType), name.Mark, name.Name)),
        HeroGachaTypeData { TargetGacha: GachaType.Pickup } row => [(nameof(row.UnitId), Download, $"packageshop/tavern_pickup_{row.UnitId}id")],
        PackageShopData { PackageLayoutType: not PackageLayoutType.Invisible } row => OfPackage(row),
        _ => [],
    };

    /// <summary>
    /// Name, style and costume stand twice, as folders and in the file name. The enum values go in
    /// by their member names, so renaming a member changes the path.
    /// </summary>
    private static string UnitFigure(ClassType role, string? name, ResourceType style, CostumeType costume) =>
        $"Unit/{role}/{name}/{style}/{costume}/{name}_{style}_{costume}_SkeletonData";

    /// <summary>
    /// Null stays null and adds nothing to an interpolated name.
    /// </summary>
    private static string? Closed(string? name) => name?.Replace(" ", "", StringComparison.Ordinal);

    /// <summary>
    /// The type goes in unchanged, so the caller has to lower its case first.
    /// </summary>
    private static IEnumerable<(ColumnMarkAttribute Mark, string Name)> OfParade(string type) =>
    [
        (Sprite, $"advent_shop_btn_{type}"), (Sprite, $"advent_shop_btn_{type}_c"), (Sprite, $"advent_shop_title_{type}"),
        (Download, $"advent/advent_title_logo_{type}"), (Download, $"advent/advent_ranking_banner_{type}"), (Download, $"advent/advent_rank_reward_banner_{type}"),
    ];

    private IEnumerable<(string, ColumnMarkAttribute, string)> OfCostume(UnitCostumeData row)
    {
        // The background hangs on its own cell alone, so it has to come before the early end
        // below.
        if (!string.IsNullOrEmpty(row.BgResourceName)) yield return (nameof(row.BgResourceName), Sprite, "unit_costume_list_frame_bg_" + row.BgResourceName);
        // Compares the enum's numbers: values below Costume_01 get no portraits here, as the ones
        // without a costume suffix come from the rule for UnitData.
        if (row.CostumeType < CostumeType.Costume_01) yield break;
        // Where the hero lookup gives null, the number is left empty and the name begins with "u_"
        // instead of the call failing.
        foreach (string size in PortraitSizes) yield return (nameof(row.CostumeType), Sprite, $"u{ResourceOfHero(row.UnitId):D3}_{size}_illust_{row.CostumeType}");
    }

    private static IEnumerable<(string, ColumnMarkAttribute, string)> OfPackage(PackageShopData row)
    {
        const string Tab = nameof(row.SubIconResource), Goods = nameof(row.PackageResource), Page = "packageshop/packageshop_page_";
        // These three are asked for whatever the layout: the tab's caption and its picture in both
        // states.
        yield return (Tab, new StringKeyAttribute(), $"Package_SubCategory_{row.SubIconResource}");
        yield return (Tab, Sprite, $"packageshop_sub_category_{row.SubIconResource}_selected");
        yield return (Tab, Sprite, $"packageshop_sub_category_{row.SubIconResource}_deselected");

        PackageLayoutType layout = row.PackageLayoutType;
        // Strips need two downloads, a background named after the tab and a picture for the page;
        // cell lists and relay packages share only the background.
        bool isStrip = layout is PackageLayoutType.VerticalList or PackageLayoutType.HorizontalList;
        if (isStrip || layout is PackageLayoutType.CellList or PackageLayoutType.RelayPackage) yield return (Tab, Download, $"{Page}{row.SubIconResource}_bg");
        if (isStrip) yield return (Goods, Download, $"{Page}{row.PackageResource}_{row.PackagePageIndex}");
        // Same pattern as a strip's page, but a sprite, and therefore without the folder in front.
        if (layout == PackageLayoutType.CellList) yield return (Goods, Sprite, $"packageshop_page_{row.PackageResource}_{row.PackagePageIndex}");
        if (layout is PackageLayoutType.PageType or PackageLayoutType.CustomPackage) yield return (Goods, Download, Page + row.PackageResource);
        // Comes on top of what the layout asks for. Page 0 has no suffix: goods "gold" end in
        // popup_gold on page 0 and in popup_gold_2 on page 2.
        if (row.IsShowPopup)
            yield return (Goods, Download, $"packageshop/packageshop_trigger_popup_{row.PackageResource}{(row.PackagePageIndex == 0 ? "" : $"_{row.PackagePageIndex}")}");
    }

    /// <summary>
    /// One event row of this group and type is enough; it decides whether the resource is a
    /// customer's skeleton or a sprite.
    /// </summary>
    private bool IsTalk(int group) => tables.EventRepository.GetValues().Any(row => row.GroupNum == group && row.EventType == EventType.PartMissionTalk);

    private int? ResourceOfHero(int unit) => tables.UnitRepository.Get(unit)?.ResourceId;

    private int? ResourceOf(int monster) => tables.MonsterRepository.Get(monster)?.ResourceId;

    private string? ColorOf(int monster) => tables.MonsterRepository.Get(monster)?.ColorType.ToString().ToLowerInvariant();
}
