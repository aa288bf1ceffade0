using Game.Services.Texts;
using Game.Shell;
using Game.Stories;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using static Game.Platform.PlatformService;
using HeroRow = Game.Features.Heroes.ResetHeroListItem.ResetHeroListItemData;

namespace Game.Features.Heroes;

/// <summary>Heroes who can start afresh, and below them what that means for the chosen one.</summary>
public sealed class InitializationHeroPage : Page<InitializationHeroContent>
{
    [Bind] private Button _btnBack;
    [Bind] private UICurrency _uiCurrency;
    [Bind] private ToggleGroup _tabs;
    [Bind] private UISortDropdown _sort;
    [Bind] private ListView _list;
    [Bind] private GameObject _goEmpty;
    [Bind] private InitializationHeroInfoBoard _board;
    [Bind] private GameObject _goUnselected;

    public override PageId GetId() => PageId.InitializationHero;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _list.Clear();

        // It begins with the player's order for the troop's page. Another one that they choose here stays while they look at a hero.
        var (choices, page) = (DataManager.SortDropdown, DataManager.GameMode.GetModePageId());
        string[] orders = ["Common_Power", "HeroInfo_Sort_Level", "HeroInfo_Sort_Star", "HeroInfo_Sort_Element", "HeroInfo_Sort_Class"];
        _sort.OnInitialize(UpdateHeroSort, Array.ConvertAll(orders, LocalText.GetString), choices.GetDeckHeroDescending(page));
        _sort.SetListItemIndex(Math.Min((int)choices.GetDeckHeroSortType(page), orders.Length - 1));
        GameService.Instance.PlatformService.SendVeskEvent(TS1_EventType.ts1_outgame, TS2_EventType.ts2_heroreset, TS_EventProcessType.begin);
    }

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        _tabs.SelectQuietly((int)_content.Type);
        _uiCurrency.SetData(_content.CostId, RewardType.Currency);
        UpdateHeroView();
    }

    public override void Close()
    {
        if (IsOpened) GameService.Instance.PlatformService.SendVeskEvent(TS1_EventType.ts1_outgame, TS2_EventType.ts2_heroreset, TS_EventProcessType.end);
        base.Close();
    }

    public void UpdateHeroView()
    {
        int count = _content.HeroListItemDatas.Count;
        _goEmpty.SetActive(count == 0);
        _list.Init<ResetHeroListItem>(count, Fill);
        _list.Refresh();
        UpdateSelectInfo();
    }

    protected override void OnStarted()
    {
        _btnBack.Clicked += () => OnClick_Escape();
        _tabs.Changed += OnClick_Tap;
        _board.SetKeys(() => OnClick_HeroListItem(_content.Selected), () => _content.ShowConfirmPopup());
    }

    private void Fill(ResetHeroListItem row, int index)
    {
        row.UpdateView(_content.HeroListItemDatas[index]);
        row.ClickEvent = data => OnClick_HeroListItem((HeroRow)data);
        row.ClickPressEvent = OnClick_Press;
    }

    private void OnClick_Press(ListItem.ListItemData data)
    {
        if (!GameService.Instance.TutorialManager.IsPlaying(TutorialType.OutGame)) _ = _content.OnHeroDetailMove((HeroRow)data);
    }

    private void OnClick_Tap(int index)
    {
        _content.Choose((InitializationType)index);
        _uiCurrency.SetData(_content.CostId, RewardType.Currency);
        _list.Clear();
        UpdateHeroView();
    }

    private void OnClick_HeroListItem(HeroRow? row)
    {
        _content.Select(row);
        _list.Refresh();
        UpdateSelectInfo();
    }

    /// <summary>Another order is read from its beginning.</summary>
    private void UpdateHeroSort(bool isDescending)
    {
        _content.UpdateHeroSort(_sort.SelectIndex, isDescending);
        _list.Refill();
    }

    private void UpdateSelectInfo()
    {
        _board.GameObject.SetActive(_content.Selected != null);
        _goUnselected.SetActive(_content.Selected == null);
        _board.UpdateView(_content);
    }
}
