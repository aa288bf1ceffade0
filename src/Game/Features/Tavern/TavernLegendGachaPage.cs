using Game.Services;
using Game.Services.Sounds;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Widgets;
using QvEngine.Layouts;
using QvEngine.Widgets;
using TS1 = Game.Platform.PlatformService.TS1_EventType;
using TS2 = Game.Platform.PlatformService.TS2_EventType;
using Process = Game.Platform.PlatformService.TS_EventProcessType;

namespace Game.Features.Tavern;

/// <summary>Which legend shall be called?</summary>
public sealed class TavernLegendGachaPage : Page<TavernLegendGachaContent>
{
    [Bind] private ListView _packs;
    [Bind] private Countdown _midnight;

    public override PageId GetId() => PageId.TavernLegendGacha;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        Send(Process.begin);
    }

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        SoundManager.Play_BGM("BGM_Tavern_Lobby");
        UpdateView();
    }

    public override void Close()
    {
        Send(Process.end);
        base.Close();
    }

    private static void Send(Process process) => GameService.Instance.PlatformService.SendVeskEvent(TS1.ts1_shop, TS2.ts2_tavern, process, "legend_gacha");

    private void UpdateView()
    {
        if (_content == null) return;
        _midnight.Begin(Util.GetNextDayTimeStampMilliseconds() + Util.ClockTolerance, () => _ = FollowDay());
        _content.SetPackDatas();
        _packs.Init<TavernPackLegendListItem>(_content.Packs.Count, (row, index) =>
        {
            row.UpdateView(_content.Packs[index]);
            row.ClickEvent = pack => ContentBase.OfScene<TavernSwipeContent>().Open(_content.Packs, pack.Index);
        });
        _packs.Refill();
    }

    private async Task FollowDay()
    {
        await TavernLegendGachaContent.FollowDay();
        if (this != null && IsOpened) UpdateView();
    }

    [Bind] private void OnClick_Back() => OnClick_Escape();

    [Bind] private void OnClick_Guide() => TavernContent.OnGuide();
}
