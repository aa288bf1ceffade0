using System.Runtime.CompilerServices;
using Game.MetaTable;
using Game.Shell;
using QvEngine.Animation.Skeletons;
using QvMetaTable.Defines;
using QvMetaTable.Repositories.Client;
using QvMetaTable.Tables;
using QvMetaTable.Tables.Client;

namespace Game.Services.Assets;

/// <summary>
/// Puts figures on the screen: finds their data by the rules for its names, and places them as the tables want it on each kind of screen. A
/// figure that is missing shows nothing, so that a row which is used again never keeps the one before.
/// </summary>
public static partial class GameUtils
{
    private const int SomebodysFigure = 8100200;
    private const string Idle = "idle";

    /// <summary>What each graphic was asked to show last: a figure that comes late must not take the place of a newer one.</summary>
    private static readonly ConditionalWeakTable<SkeletonGraphic, string> Wanted = [];

    private static MetaTableManager Tables => GameService.Instance.MetaTableManager;

    /// <summary>The figure of a hero in a costume, and that costume.</summary>
    /// <param name="unitId">The hero.</param>
    /// <param name="costumeId">Below 1: what they usually wear.</param>
    /// <param name="isAwaken">Which of the two usual ones that is.</param>
    /// <param name="type">Small, or as a portrait.</param>
    public static (int ViewId, UnitCostumeData? Costume) GetUnitSpineData(int unitId, int costumeId, bool isAwaken, ResourceType type)
    {
        if (costumeId < 1 && Tables.UnitRepository.Get(unitId) is { } unit) costumeId = isAwaken ? unit.AwakenCostumeId : unit.NormalCostumeId;
        var costume = Tables.UnitCostumeRepository.Get(costumeId);
        return (costume is null ? 0 : type == ResourceType.SD ? costume.SDSpineId : costume.IllustSpineId, costume);
    }

    /// <summary>Shows a hero. Null when there is no such figure.</summary>
    public static UnitSpineViewData? SetUnitSpine(
        SkeletonGraphic sg, int unitId, ResourceType type, int costumeId = 0, bool isAwaken = false, UnitSpineViewType view = UnitSpineViewType.Default)
    {
        var (viewId, costume) = GetUnitSpineData(unitId, costumeId, isAwaken, type);
        return SetSpine(sg, viewId, costume?.CostumeType ?? CostumeType.Normal, view);
    }

    /// <summary>The same without holding up the frame.</summary>
    public static Task<UnitSpineViewData?> SetUnitSpineAsync(
        SkeletonGraphic sg, int unitId, int costumeId, bool isAwaken, ResourceType type, UnitSpineViewType view = UnitSpineViewType.Default)
    {
        var (viewId, costume) = GetUnitSpineData(unitId, costumeId, isAwaken, type);
        return SetSpineAsync(sg, viewId, costume?.CostumeType ?? CostumeType.Normal, view);
    }

    /// <summary>Shows a hero or monster by the row of its figure.</summary>
    public static UnitSpineViewData? SetSpine(SkeletonGraphic sg, int viewId, CostumeType costume, UnitSpineViewType view)
    {
        var row = Tables.UnitSpineViewRepository.Get(viewId);
        if (!Show(sg, row is null ? null : GetSpineResPath(row, costume))) return null;
        InitView(sg, viewId, view);
        return row;
    }

    /// <summary>Shows somebody in place of a figure that is missing.</summary>
    public static void SetSomebodysSpine(SkeletonGraphic sg, UnitSpineViewType view) => SetSpine(sg, SomebodysFigure, CostumeType.Normal, view);

    public static async Task<UnitSpineViewData?> SetSpineAsync(SkeletonGraphic sg, int viewId, CostumeType costume, UnitSpineViewType view)
    {
        var row = Tables.UnitSpineViewRepository.Get(viewId);
        if (!await ShowAsync(sg, row is null ? null : GetSpineResPath(row, costume))) return null;
        InitView(sg, viewId, view);
        return row;
    }

    public static UnitSpineViewData? SetMonsterSpine(SkeletonGraphic sg, int monsterId, UnitSpineViewType view = UnitSpineViewType.Default)
    {
        int viewId = Tables.MonsterRepository.Get(monsterId)?.SpineId ?? 0;
        return SetSpine(sg, viewId, Tables.UnitSpineViewRepository.Get(viewId)?.CostumeType ?? CostumeType.Normal, view);
    }

    /// <summary>Shows a hero of the league; those of the red side stand across and look back.</summary>
    public static void SetLeagueUnitSpine(SkeletonGraphic sg, int unitId, int costumeId, bool isRed)
    {
        if (SetUnitSpine(sg, unitId, ResourceType.Illust, costumeId, view: UnitSpineViewType.League) is not { } row || !isRed) return;
        sg.Transform.LocalPosition = new(row.LeagueRedPosX, row.LeagueRedPosY);
        sg.Transform.Scale *= new System.Numerics.Vector2(-1, 1);
    }

    /// <summary>Shows or hides the shadow below a figure. False when it has none.</summary>
    public static bool SetUnitSpineShadow(SkeletonGraphic? sg, bool isShown)
    {
        const string Shadow = "shadow";
        return sg != null && sg.SetAttachment(Shadow, isShown ? Shadow : null);
    }

    /// <summary>Where the figure of a hero or monster lies.</summary>
    public static string GetSpineResPath(UnitSpineViewData row, CostumeType costume)
    {
        string name = $"u{row.ResourceNum}_{Plain(row.UnitName)}", kind = row.IllustType.LowerName(), dress = costume.LowerName();
        return $"Unit/{row.ClassType.LowerName()}/{name}/{kind}/{dress}/{name}_{kind}_{dress}_SkeletonData";
    }

    private static void InitView(SkeletonGraphic sg, int viewId, UnitSpineViewType view)
    {
        var places = Tables.UnitSpineViewRepository;
        sg.IsFlipped = places.InverseHorizontal(viewId, view);
        if (view == UnitSpineViewType.Default) return;
        sg.Transform.LocalPosition = places.GetPosition(viewId, view);
        sg.Transform.Scale = places.GetScale(viewId, view);
        sg.GameObject.SetActive(true);
    }

    private static bool Show(SkeletonGraphic sg, string? path, string animation = Idle)
    {
        Wanted.AddOrUpdate(sg, path ?? "");
        return Fill(sg, path is null ? null : ResourceManager.Load<SkeletonData>(path), animation);
    }

    /// <summary>False also when the graphic is gone or shows something else by now.</summary>
    private static async Task<bool> ShowAsync(SkeletonGraphic sg, string? path)
    {
        Wanted.AddOrUpdate(sg, path ?? "");
        SkeletonData? data = null;
        if (path is not null) await ResourceManager.LoadAsync<SkeletonData>(path, loaded => data = loaded);
        return sg != null && Wanted.TryGetValue(sg, out string? wanted) && wanted == (path ?? "") && Fill(sg, data, Idle);
    }

    private static bool Fill(SkeletonGraphic sg, SkeletonData? data, string animation)
    {
        sg.StartLoops = true;
        sg.StartAnimation = animation;
        sg.Data = data;
        return data is not null;
    }

    /// <summary>A name as it stands in paths.</summary>
    private static string Plain(string? name) => (name ?? "").Replace(" ", "", StringComparison.Ordinal).ToLowerInvariant();
}
