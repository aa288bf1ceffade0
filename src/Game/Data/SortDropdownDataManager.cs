using Game.Ui;
using Game.Ui.Pages;
using TableClassType = QvMetaTable.Defines.ClassType;
using TableColorType = QvMetaTable.Defines.ColorType;

namespace Game.Data;

/// <summary>How the player likes lists sorted. The lists of a troop have a choice for each page from which one is set up.</summary>
public sealed partial class SortDropdownDataManager
{
    private readonly SortChoice<InvenSortType> _inven = new("Inven");
    private readonly SortChoice<HeroSortType> _hero = new("Hero");
    private readonly SortChoice<HelperSortType> _helper = new("Helper");
    private readonly SortChoice<FleaMarketCustomerSortType> _fleaMarketCustomer = new("FleaMarketCustomer");
    private readonly SortChoice<ExpeditionHeroSortType> _expeditionHero = new("ExpeditionHero");
    private readonly Dictionary<PageId, SortChoice<HeroSortType>> _deckHeroes = [];
    private readonly Dictionary<PageId, SortChoice<HelperSortType>> _deckHelpers = [];

    /// <summary>When the player is known. The choices for troops are read when they are first asked for.</summary>
    public void OnInitialize()
    {
        _inven.Load();
        _hero.Load();
        _helper.Load();
        _fleaMarketCustomer.Load();
        _expeditionHero.Load();
    }

    public InvenSortType GetInvenSortType() => _inven.SortType;

    public HeroSortType GetHeroSortType() => _hero.SortType;

    public HelperSortType GetHelperSortType() => _helper.SortType;

    public FleaMarketCustomerSortType GetFleaMarketCustomerSortType() => _fleaMarketCustomer.SortType;

    public ExpeditionHeroSortType GetExpeditionHeroSortType() => _expeditionHero.SortType;

    public bool GetInvenSortDescending() => _inven.IsDescending;

    public bool GetHeroSortDescending() => _hero.IsDescending;

    public bool GetHelperDescending() => _helper.IsDescending;

    public bool GetFleaMarketCustomerDescending() => _fleaMarketCustomer.IsDescending;

    public bool GetExpeditionHeroDescending() => _expeditionHero.IsDescending;

    public void SetInvenSortType(InvenSortType type, bool isSave) => _inven.Set(type, isSave);

    public void SetHeroSortType(HeroSortType type, bool isSave) => _hero.Set(type, isSave);

    public void SetHelperSortType(HelperSortType type, bool isSave) => _helper.Set(type, isSave);

    public void SetFleaMarketCustomerSortType(FleaMarketCustomerSortType type, bool isSave) => _fleaMarketCustomer.Set(type, isSave);

    public void SetExpeditionHeroSortType(ExpeditionHeroSortType type, bool isSave) => _expeditionHero.Set(type, isSave);

    public void SetInvenDescending(bool isDescending, bool isSave) => _inven.Set(isDescending, isSave);

    public void SetHeroDescending(bool isDescending, bool isSave) => _hero.Set(isDescending, isSave);

    public void SetHelperDescending(bool isDescending, bool isSave) => _helper.Set(isDescending, isSave);

    public void SetFleaMarketCustomerDescending(bool isDescending, bool isSave) => _fleaMarketCustomer.Set(isDescending, isSave);

    public void SetExpeditionHeroDescending(bool isDescending, bool isSave) => _expeditionHero.Set(isDescending, isSave);

    public HeroSortType GetDeckHeroSortType(PageId page) => DeckHeroes(page).SortType;

    public HelperSortType GetDeckHelperSortType(PageId page) => DeckHelpers(page).SortType;

    public bool GetDeckHeroDescending(PageId page) => DeckHeroes(page).IsDescending;

    public bool GetDeckHelperDescending(PageId page) => DeckHelpers(page).IsDescending;

    public void SetDeckHeroSortType(PageId page, HeroSortType type, bool isSave) => DeckHeroes(page).Set(type, isSave);

    public void SetDeckHelperSortType(PageId page, HelperSortType type, bool isSave) => DeckHelpers(page).Set(type, isSave);

    public void SetDeckHeroDescending(PageId page, bool isDescending, bool isSave) => DeckHeroes(page).Set(isDescending, isSave);

    public void SetDeckHelperDescending(PageId page, bool isDescending, bool isSave) => DeckHelpers(page).Set(isDescending, isSave);

    /// <summary>The filters have an order of their own.</summary>
    public static ClassType GetClassTypeConvert(TableClassType type) => GlobalEnum.ConvertTo<TableClassType, ClassType>(type);

    /// <inheritdoc cref="GetClassTypeConvert"/>
    public static ColorType GetColorTypeConvert(TableColorType type) => GlobalEnum.ConvertTo<TableColorType, ColorType>(type);

    private SortChoice<HeroSortType> DeckHeroes(PageId page) =>
        _deckHeroes.TryGetValue(page, out var choice) ? choice : _deckHeroes[page] = new SortChoice<HeroSortType>("DeckHero", page.ToString()).Load();

    private SortChoice<HelperSortType> DeckHelpers(PageId page) =>
        _deckHelpers.TryGetValue(page, out var choice) ? choice : _deckHelpers[page] = new SortChoice<HelperSortType>("DeckHelper", page.ToString()).Load();
}
