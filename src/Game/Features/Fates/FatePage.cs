/*
 * Lists the fates with the count of those begun and the total bonus on three stats. OnInitialize
 * sets up the rows, Open and the content's refresh both go through UpdateView, and a tapped row
 * opens its fate through the content. The visit is reported with a begin event in OnInitialize and
 * an end event in Close. Explain also serves the detail page.
 */
using System.Globalization;
using Game.Services.Sounds;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows.Fates;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using static Game.Platform.PlatformService;

namespace Game.Features.Fates;

/// <summary>All fates, and what they add to every hero.</summary>
public sealed class FatePage : Page<FateContent>
{
    /// <summary>In the order of the layout.</summary>
    private static readonly StatType[] Stats = [StatType.Atk, StatType.Def, StatType.Hp];

    [Bind] private Text _txtCount;
    /// <summary>
    /// The buttons and the texts are matched with Stats by position, so neither array may hold more
    /// than its three entries.
    /// </summary>
    [Bind] private Button[] _btnStats = [];
    [Bind] private Text[] _txtStats = [];
    [Bind] private ListView _loopScroll;

    public override PageId GetId() => PageId.Fate;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _loopScroll.Init<FateListItem>(_content.ItemDatas.Count, UpdateLoopScroll);
        _loopScroll.Refill();
        SendVeskEvent(TS_EventProcessType.begin);
    }

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        SoundManager.Play_BGM("BGM_Library");
        UpdateView();
    }

    public override void Close()
    {
        SendVeskEvent(TS_EventProcessType.end);
        base.Close();
    }

    public void UpdateView()
    {
        if (_content == null) return;
        _txtCount.Value = $"{_content.ActivateCount}/{_content.ItemDatas.Count}";
        // The invariant format gives 1234.5 as +1,234.5 and zero as +0, whatever the device's
        // language.
        for (int i = 0; i < _txtStats.Length; i++) _txtStats[i].Value = "+" + DataManager.Hero.GetGlobalBuffValue(Stats[i]).ToString("#,0.##", CultureInfo.InvariantCulture);
        _loopScroll.Refresh();
    }

    internal static void Explain(StatType stat) => TooltipManager.ShowNameHeroStatTooltip(stat);

    protected override void OnStarted()
    {
        for (int i = 0; i < _btnStats.Length; i++)
        {
            // Declared inside the loop so that each handler keeps its own button and stat;
            // capturing i would leave them all with its last value.
            var (button, stat) = (_btnStats[i], Stats[i]);
            button.Clicked += () =>
            {
                Explain(stat);
                TooltipManager.SetPosition(button.Transform.Position);
            };
        }
    }

    private static void SendVeskEvent(TS_EventProcessType process) =>
        GameService.Instance.PlatformService.SendVeskEvent(TS1_EventType.ts1_outgame, TS2_EventType.ts2_library, process, "fate");

    private void UpdateLoopScroll(FateListItem row, int index)
    {
        // Rows are drawn by index from the content's current list, which may have been replaced
        // since Init got its count.
        if (_content == null || index >= _content.ItemDatas.Count) return;
        row.UpdateView(_content.ItemDatas[index]);
        row.ClickEvent = data => _content.OnDetailPage(((FateListItem.ItemData)data).MetaData.Id);
        row.ClickMainStatIcon = stat =>
        {
            Explain(stat);
            TooltipManager.SetPosition(row.StatPlace);
        };
    }

    [Bind] private void OnClick_Back() => OnClick_Escape();
}
