using Game.Data;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows.Helpers;
using Game.Ui.Rows.Heroes;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using static Game.Platform.PlatformService;

namespace Game.Features.Heroes;

/// <summary>The lists of heroes and helpers, one of them at a time.</summary>
public sealed class HeroesPage : Page<HeroesContent>
{
    [Bind] private Text _txtTitle;
    [Bind] private Button _btnGuide;
    [Bind] private ToggleGroup _tabs;
    [Bind] private Text _txtHeroCount;
    [Bind] private Text _txtHelperCount;
    [Bind] private GameObject _goHelperNew;
    [Bind] private GameObject _goHeroBoard;
    [Bind] private GameObject _goHelperBoard;
    [Bind] private ListView _heroList;
    [Bind] private ListView _helperList;
    [Bind] private UISortDropdown _heroSort;
    [Bind] private UISortDropdown _helperSort;

    private DisplayType _displayType;

    public enum DisplayType
    {
        Hero,
        Helper,
    }

    public override PageId GetId() => PageId.Heroes;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        SendVeskEvent(TS_EventProcessType.begin);
        InitHero();
        InitHelper();
    }

    public override void Open(bool playOpenSound = true)
    {
        // Whoever knows only the page's name gets it filled too.
        if (_content == null)
        {
            var content = ContentBase.OfScene<HeroesContent>();
            content.SetHeroData();
            content.SetHelperData();
            OnInitialize(content);
        }
        else if (_content.TakeInNewcomers())
        {
            InitHero();
            InitHelper();
        }

        base.Open(playOpenSound);
        SoundManager.Play_BGM("BGM_Hero");
        _txtHeroCount.Value = $"{_content!.HeroCount}/{_content.HeroDatas.Count}";
        _txtHelperCount.Value = $"{_content.HelperCount}/{_content.HelperDatas.Count}";
        Display(_displayType);
    }

    public override void Close()
    {
        if (_content != null) SendVeskEvent(TS_EventProcessType.end);
        _content = null!;
        _heroList.Clear();
        _helperList.Clear();
        _displayType = DisplayType.Hero;
        base.Close();
    }

    /// <summary>Home, from where the next adventure begins.</summary>
    protected override void GoBack()
    {
        if (GameService.Instance.SceneController.LobbyScene is { } lobby && lobby != null) lobby.OnSelectCampaign(true);
        else base.GoBack();
    }

    protected override void OnStarted()
    {
        _btnGuide.Clicked += () => _content.OnGuide();
        _tabs.Changed += index => Display((DisplayType)index);
    }

    /// <summary>A hero may have grown on a page of their own.</summary>
    protected override void OnShown()
    {
        if (_content == null) return;
        _heroList.Refresh();
        _helperList.Refresh();
    }

    private static void SendVeskEvent(TS_EventProcessType process) =>
        GameService.Instance.PlatformService.SendVeskEvent(TS1_EventType.ts1_buildup, TS2_EventType.ts2_hero, process);

    private void InitHero()
    {
        _heroList.Init<HeroListItemLarge>(
            _content.HeroDatas.Count, (row, i) => row.UpdateView(_content.HeroDatas[i].ListItemData), (_, i) => OnClick_HeroDetail(i));
        _heroList.Refill();
    }

    private void OnClick_HeroDetail(int index) => _ = Hold(() => _content.ShowHeroDetail(index));

    private void InitHelper()
    {
        _helperList.Init<HelperListItem>(_content.HelperDatas.Count, UpdateHelper);
        _helperList.Refill();
    }

    private void UpdateHelper(HelperListItem row, int index)
    {
        row.UpdateView(_content.HelperDatas[index].ListItemData);
        row.ClickEvent = _ => _content.ShowHelperDetail(index);
        HelperTips.Attach(row);
    }

    private static string[] Texts(params string[] keys) => Array.ConvertAll(keys, LocalText.GetString);

    private void Display(DisplayType type)
    {
        bool isHero = type == DisplayType.Hero;
        _displayType = type;
        _tabs.SelectQuietly((int)type);
        _btnGuide.GameObject.SetActive(isHero);
        _txtTitle.Value = LocalText.GetString(isHero ? "Contents_Title_Hero" : "Contents_Title_Helper");
        _goHeroBoard.SetActive(isHero);
        _goHelperBoard.SetActive(!isHero);
        _heroSort.GameObject.SetActive(isHero);
        _helperSort.GameObject.SetActive(!isHero);
        if (isHero) DisplayHero();
        else DisplayHelper();
        _goHelperNew.SetActive(DataManager.Helper.HasNewHelper(HelperDataManager.Page.Heroes));
    }

    private void DisplayHero()
    {
        var saved = DataManager.SortDropdown;
        _heroSort.OnInitialize(
            UpdateHeroSort,
            Texts("Common_Power", "HeroInfo_Sort_Level", "HeroInfo_Sort_Star", "HeroInfo_Sort_Element", "HeroInfo_Sort_Class", "HeroInfo_Sort_Name"),
            saved.GetHeroSortDescending());
        _heroSort.SetListItemIndex((int)saved.GetHeroSortType());
        if (!DataManager.Hero.ClearNewBadgeHero(HeroDataManager.Page.Heroes)) return;
        DataManager.Badge.SetData(BadgeDataManager.Category.Hero);
        _content.ClearNewHero();
    }

    private void DisplayHelper()
    {
        _helperSort.OnInitialize(UpdateHelperSort, Texts("HeroInfo_Sort_Star"), DataManager.SortDropdown.GetHelperDescending());
        _helperSort.SetListItemIndex((int)DataManager.SortDropdown.GetHelperSortType());
        if (!DataManager.Helper.ClearNewHelper(HelperDataManager.Page.Heroes)) return;
        DataManager.Badge.SetData(BadgeDataManager.Category.Helper);
        _content.ClearNewHelper();
    }

    private void UpdateHeroSort(bool isDescending)
    {
        var saved = DataManager.SortDropdown;
        bool isAnother = (_heroSort.SelectIndex, isDescending) != ((int)saved.GetHeroSortType(), saved.GetHeroSortDescending());
        _content.UpdateHeroSort(_heroSort.SelectIndex, isDescending);
        ShowSorted(_heroList, isAnother);
    }

    private void UpdateHelperSort(bool isDescending)
    {
        var saved = DataManager.SortDropdown;
        bool isAnother = (_helperSort.SelectIndex, isDescending) != ((int)saved.GetHelperSortType(), saved.GetHelperDescending());
        _content.UpdateHelperSort(_helperSort.SelectIndex, isDescending);
        ShowSorted(_helperList, isAnother);
    }

    /// <summary>Another order is read from its beginning. Whoever comes back from a hero finds the list as they left it.</summary>
    private static void ShowSorted(ListView list, bool isAnother)
    {
        if (isAnother) list.Refill();
        else list.Refresh();
    }
}
