using Game.Data;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using TavernType = Game.Features.Tavern.TavernPack.TavernType;

namespace Game.Features.Tavern;

/// <summary>The legends who can be called for a while.</summary>
public sealed class TavernLegendGachaContent : ContentBase
{
    public List<TavernPack> Packs { get; private set; } = [];

    /// <summary>Also from outside the tavern, so the schedule is fetched.</summary>
    public override async Task OnStartContentAsync()
    {
        if (await NetworkHandler.Tavern.GetListAsync() is not { } schedule || IsGone) return;
        DataManager.Tavern.SetGachaScheduleList(schedule);
        OnStartContent();
    }

    /// <summary>Opens with the schedule that is known.</summary>
    public override void OnStartContent()
    {
        SetPackDatas();
        if (Packs.Count == 0) PopupManager.OpenMessagePopup(LocalText.GetString("Advent_No_Entry_Msg"));
        else PageManager.OpenPage(PageId.TavernLegendGacha, page => ((TavernLegendGachaPage)page).OnInitialize(this));
    }

    /// <summary>Midnight begins and ends sales, and a legend may come or leave. Nobody has asked for it, so it fails in silence.</summary>
    public static Task FollowDay() =>
        NetworkHandler.InBackgroundAsync(static () => NetworkHandler.Tavern.GetListAsync(DataManager.Tavern.SetGachaScheduleList));

    /// <summary>Who can still be called. Somebody may have left while the player looked.</summary>
    public void SetPackDatas()
    {
        Packs = [];
        foreach (var legend in DataManager.Tavern.ScheduleResponse?.Legend?.OpenSchedules ?? [])
            if (MetaTableManager.LegendGachaTypeRepository.Get(legend.Id) is { } draw && UIUtils.IsValidRestTime(TavernDataManager.TimeOf(legend.EndDate)))
                Packs.Add(new TavernPack(TavernType.Legend, draw, MetaTableManager.UnitRepository.Get(draw.UnitId)?.StrName)
                {
                    Index = Packs.Count,
                    StartDate = legend.StartDate,
                    EndDate = legend.EndDate,
                });
    }
}
