using System.Numerics;
using QvEngine.Animation.Skeletons;
using QvMetaTable.Defines;
using QvMetaTable.Repositories.Client;
using QvMetaTable.Tables.Client;

namespace Game.Services.Assets;

/// <content>Helpers, the people of stories and of the lobby, and the flea market.</content>
public static partial class GameUtils
{
    public static HelperSpineData? SetSpineHelperId(SkeletonGraphic sg, int helperId, HelperSpineViewType view) =>
        SetHelperSpineViewId(sg, Tables.HelperRepository.Get(helperId)?.SpineId ?? 0, view);

    /// <summary>Shows a helper by the row of their figure. Null when there is no such figure.</summary>
    public static HelperSpineData? SetHelperSpineViewId(SkeletonGraphic sg, int viewId, HelperSpineViewType view)
    {
        var places = Tables.HelperSpineRepository;
        var row = places.Get(viewId);
        string name = row is null ? "" : $"h{row.ResourceNum:D3}_{Plain(row.ResourceName)}";
        if (!Show(sg, row is null ? null : $"Helper/{name}/{name}_SkeletonData")) return null;
        Place(sg, places.InverseHorizontal(viewId, view), places.GetPosition(viewId, view), places.GetScale(viewId, view));
        return row;
    }

    /// <summary>Where the figure of somebody in a story lies, or null.</summary>
    public static string? GetNpcSpineResource(int npcId)
    {
        if (Tables.NpcSpineViewRepository.Get(npcId) is not { } row) return null;
        string name = row.ResourceName ?? "";
        if (row.ResourceType != NpcResourceType.Unit) return $"{row.ResourceType}/{name}/{name}_SkeletonData";
        string hero = name.ToLowerInvariant(), kind = row.IllustType.LowerName(), dress = row.CostumeType.LowerName();
        return $"Unit/{row.ClassType.LowerName()}/{hero}/{kind}/{dress}/{hero}_{kind}_{dress}_SkeletonData";
    }

    /// <summary>Shows who speaks in a story, and hides the graphic when there is no such figure.</summary>
    public static void SetNpcSpine(SkeletonGraphic sg, int npcId)
    {
        sg.GameObject.SetActive(Show(sg, GetNpcSpineResource(npcId)));
        if (Tables.NpcSpineViewRepository.Get(npcId) is { } row) Stand(sg, row.StoryInverseHorizontal, row.StoryPos, row.StoryLocalScale);
    }

    /// <summary>The same in the small speech box.</summary>
    public static void SetNpcStoryMiniDialogueSpine(SkeletonGraphic sg, int npcId)
    {
        sg.GameObject.SetActive(Show(sg, GetNpcSpineResource(npcId)));
        if (Tables.NpcSpineViewRepository.Get(npcId) is { } row) Stand(sg, row.MiniDialogueInverse, row.MiniDialoguePos, row.MiniDialogueLocalScale);
    }

    /// <summary>Shows who stands on a screen of the lobby. What is switched off stays as the layout has it.</summary>
    public static void SetUINpcSpine(SkeletonGraphic sg, int uiNpcId, bool useFlip = true, bool usePosition = true, bool useScale = true)
    {
        if (Tables.UINpcSettingRepository.Get(uiNpcId) is not { } row) return;
        sg.GameObject.SetActive(Show(sg, GetNpcSpineResource(row.NpcSpineId)));
        if (useFlip) sg.IsFlipped = row.InverseHorizontal;
        if (usePosition) sg.Transform.AnchoredPosition = row.Pos;
        if (useScale) sg.Transform.Scale = row.LocalScale;
    }

    /// <summary>The same without holding up the frame. Until the figure is there the graphic is hidden.</summary>
    public static async Task SetUINpcSpineAsync(SkeletonGraphic sg, int uiNpcId)
    {
        sg.GameObject.SetActive(false);
        if (Tables.UINpcSettingRepository.Get(uiNpcId) is not { } row || !await ShowAsync(sg, GetNpcSpineResource(row.NpcSpineId))) return;
        Stand(sg, row.InverseHorizontal, row.Pos, row.LocalScale);
        sg.GameObject.SetActive(true);
    }

    public static void SetFleaMarketCustomerSpine(SkeletonGraphic sg, string resourceName, float scale)
    {
        if (Show(sg, CustomerPath(resourceName))) Place(sg, false, Vector2.Zero, new(scale));
    }

    public static void SetFleaMarketStallSpine(SkeletonGraphic sg, string resourceName, float scale)
    {
        string name = Plain(resourceName);
        if (Show(sg, $"FleaMarket/Spine/Stall/{name}/{name}_SkeletonData", "stall_idle")) Place(sg, false, Vector2.Zero, new(scale));
    }

    /// <summary>Shows who carries the league's flag.</summary>
    public static void SetLeagueWarPeriodSpine(SkeletonGraphic sg, string resourceName, float scale)
    {
        if (Show(sg, CustomerPath(resourceName), "league_bronze")) Place(sg, sg.IsFlipped, Vector2.Zero, new(scale));
    }

    public static void SetFindingWaySpine(SkeletonGraphic sg, string resourceName) => SetFleaMarketCustomerSpine(sg, resourceName, 1);

    private static string CustomerPath(string resourceName) => $"FleaMarket/Spine/Customer/{Plain(resourceName)}/minimi_{Plain(resourceName)}_SkeletonData";

    private static void Place(SkeletonGraphic sg, bool isFlipped, Vector2 position, Vector2 scale)
    {
        (sg.IsFlipped, sg.Transform.LocalPosition, sg.Transform.Scale) = (isFlipped, position, scale);
        sg.GameObject.SetActive(true);
    }

    private static void Stand(SkeletonGraphic sg, bool isFlipped, Vector2 position, Vector2 scale) =>
        (sg.IsFlipped, sg.Transform.AnchoredPosition, sg.Transform.Scale) = (isFlipped, position, scale);
}
