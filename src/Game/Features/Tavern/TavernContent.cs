using Game.Lobby;
using Game.Requests;
using Game.Services;
using Game.Services.Texts;
using Game.Shell;
using Game.Stories;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvApiModels.Tavern;
using QvEngine.Routines;
using QvMetaTable.Defines;
using TavernType = Game.Features.Tavern.TavernPack.TavernType;
using ContentsType = QvApiModels.ContentsUnlock.ContentsType;

namespace Game.Features.Tavern;

/// <summary>The tavern: who can be called, and for how long. What opens or ends meanwhile is fetched anew.</summary>
public sealed class TavernContent : ContentBase
{
    private const int HERO_GACHA_ID = 4200001;
    private const int HELPER_GACHA_ID = 1000;

    /// <summary>A call that should be open by now, but is not, is asked for again no sooner.</summary>
    private const float LeastSeconds = 10;

    private TavernPage? _view;
    private int _watch;

    /// <summary>In the order in which one leafs through them.</summary>
    public List<TavernPack> Packs { get; private set; } = [];

    /// <summary>Those on the board. Of the guests who are still to come it names only the next one.</summary>
    public List<TavernPack> Tabs => Packs.FindAll(pack =>
        pack.Type != TavernType.Pickup || pack.Unlock || pack == Packs.Find(static guest => guest is { Type: TavernType.Pickup, Unlock: false }));

    public override async Task OnStartContentAsync()
    {
        if (await NetworkHandler.Tavern.GetListAsync() is not { } schedule || IsGone) return;
        DataManager.Tavern.SetGachaScheduleList(schedule);
        OnStartContent();
    }

    /// <summary>Opens with the schedule that is known.</summary>
    public override void OnStartContent()
    {
        SetPacks(DataManager.Tavern.ScheduleResponse);
        PageManager.OpenPage(PageId.Tavern, page =>
        {
            _view = (TavernPage)page;
            _view.OnInitialize(this);
        });
        _ = Watch(++_watch);
    }

    /// <summary>Nobody looks any more.</summary>
    public override void OnEndContent()
    {
        base.OnEndContent();
        _watch++;
    }

    public static void OnSelectHero() => LobbyScene.Run(static lobby => lobby.OnSelectHeroes());

    public static void OnSelectMileageShop() => LobbyScene.Run(
        static lobby => DataManager.ContentUnlock.OpenContent(ContentsType.Store, () => _ = lobby.Territory.OnSelectShop(ShopType.Mileage)));

    public static void OnGuide() => PopupManager.OpenGuidePopup(new GuidePopup.GuideData(
        LocalText.GetString("Tavern_Desc_Title_Main"),
        [.. Enumerable.Range(1, 3).Select(static i => LocalText.GetString($"Tavern_Desc_Title_0{i}"))],
        [.. Enumerable.Range(1, 3).Select(static i => LocalText.GetString($"Tavern_Desc_Body_0{i}"))]));

    protected override void OnShown() => GameService.Instance.TutorialManager.EndedInTown += WelcomeGuests;

    protected override void OnHidden() => GameService.Instance.TutorialManager.EndedInTown -= WelcomeGuests;

    /// <summary>During a lesson there were none.</summary>
    private void WelcomeGuests()
    {
        SetPacks(DataManager.Tavern.ScheduleResponse);
        if (_view != null && _view.IsOpened) _view.UpdateView();
    }

    /// <summary>Heroes first, helpers last, and between them the guests of the week, or those who come next when there is none.</summary>
    private void SetPacks(GachaScheduleResponse? schedule)
    {
        var tables = MetaTableManager;
        Packs = [];
        if (tables.HeroGachaTypeRepository.Get(HERO_GACHA_ID) is { } heroes) Add(new TavernPack(TavernType.Hero, heroes, "Common_Btn_Contract"));
        if (!GameService.Instance.TutorialManager.IsPlaying(TutorialType.OutGame))
        {
            AddGuests(schedule?.PickUp?.OpenSchedules, true);
            if (Packs.Count < 2) AddGuests(schedule?.PickUp?.NextSchedules, false);
        }

        if (tables.HelperGachaTypeRepository.Get(HELPER_GACHA_ID) is { } helpers) Add(new TavernPack(TavernType.Helper, helpers, "Common_Btn_Help_Contract")
        {
            Unlock = DataManager.ContentUnlock.IsOpen(ContentsType.TavernHelper),
        });
    }

    private void AddGuests(List<GachaScheduleData>? guests, bool isOpen)
    {
        foreach (var guest in guests ?? [])
            if (MetaTableManager.HeroGachaTypeRepository.Get(guest.Id) is { } draw && UIUtils.IsValidRestTime(Data.TavernDataManager.TimeOf(guest.EndDate)))
                Add(new TavernPack(TavernType.Pickup, draw, draw.TitleString) { Unlock = isOpen, StartDate = guest.StartDate, EndDate = guest.EndDate });
    }

    private void Add(TavernPack pack)
    {
        pack.Index = Packs.Count;
        Packs.Add(pack);
    }

    /// <summary>
    /// Waits for the next guest to come or to leave, and for midnight, which begins and ends sales. Nobody has asked for it, so it fails in silence,
    /// and a draw under way is not disturbed.
    /// </summary>
    private async Task Watch(int round)
    {
        while (true)
        {
            long midnight = Util.GetNextDayTimeStampMilliseconds() + Util.ClockTolerance;
            long next = Packs.Select(static pack => pack.ChangesAt).Where(static time => time > 0).Append(midnight).Min();
            await (next > Util.GetCurrentTimeStampMilliseconds() ? Util.Until(next) : Wait.RealSeconds(LeastSeconds)).AsTask(Lifetime);
            var draws = OfScene<TavernSwipeContent>();
            while (!IsGone && round == _watch && draws.IsBusy) await Wait.Frames(1);
            if (IsGone || round != _watch) return;
            var schedule = await NetworkHandler.InBackgroundAsync(static () => NetworkHandler.Tavern.GetListAsync());
            if (schedule is null || IsGone || round != _watch || draws.IsBusy) continue;
            DataManager.Tavern.SetGachaScheduleList(schedule);
            SetPacks(schedule);
            if (_view != null) _view.UpdateView();
            draws.OnPacksChanged(Packs);
        }
    }
}
