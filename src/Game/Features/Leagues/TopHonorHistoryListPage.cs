using Game.Services.Sounds;
using Game.Ui;
using Game.Ui.Pages;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Leagues;

/// <summary>All winners, the newest first. Each leads to how that tournament went.</summary>
public sealed class TopHonorHistoryListPage : ArenaPage<TopHonorHistoryContent>
{
    [Bind] private Button _btnBack;
    [Bind] private ListView _loopScroll;

    public override PageId GetId() => PageId.TopHonorHistoryList;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _loopScroll.Init<TopHonorHistoryListItem>(_content.ItemDatas.Count, (row, i) =>
        {
            row.UpdateView(_content.ItemDatas[i]);
            row.ClickEvent = data => Go(() => _content.RequestMatchHistoryDetail(((TopHonorHistoryListItem.ItemData)data).Season));
        });
        _loopScroll.Refill();
    }

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        SoundManager.Play_BGM("BGM_LeagueWar_TopHonor");
    }

    protected override void OnStarted() => _btnBack.Clicked += () => OnClick_Escape();
}
