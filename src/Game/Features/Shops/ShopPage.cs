using System.Globalization;
using Game.Lobby;
using Game.Services.Assets;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui.Pages;
using Game.Ui.Rows;
using Game.Ui.Widgets;
using QvEngine.Animation.Skeletons;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using ShopType = QvApiModels.Store.ShopType;
using TableShopType = QvMetaTable.Defines.ShopType;
using TS1 = Game.Platform.PlatformService.TS1_EventType;
using TS2 = Game.Platform.PlatformService.TS2_EventType;
using Process = Game.Platform.PlatformService.TS_EventProcessType;

namespace Game.Features.Shops;

/// <summary>A shop of the town: its keeper behind the counter, and the shelves.</summary>
public sealed class ShopPage : Page<ShopContent>
{
    private const string Music = "BGM_Shop";
    private const int Merchant = 8600004, Clerk = 8600003, Herald = 8600002;

    /// <summary>Who sells there, and for which money besides diamonds.</summary>
    private static readonly Dictionary<ShopType, (int Keeper, int[] Money)> Shops = new()
    {
        [ShopType.Normal] = (Merchant, [9100019, 9100000, 9100011]),
        [ShopType.Guild] = (Clerk, [9100019, 9100009]),
        [ShopType.League] = (Herald, [9100019, 9100008]),
        [ShopType.Mileage] = (Merchant, [9100019, 9100020]),
    };

    [Bind] private Text _txtTitle;
    [Bind] private Image _imgSign;
    [Bind] private UICurrency[] _currencies = [];
    [Bind] private SkeletonGraphic _sgKeeper;
    [Bind] private TweenPosition _tweenKeeper;
    [Bind] private UISpeech _speech;
    [Bind] private ToggleGroup _tabs;
    [Bind] private ListView _loopScroll;
    [Bind] private Countdown _refreshTime;
    [Bind] private Button _btnReset;
    [Bind] private Text _txtLeftCount;

    private ShopType? _entered;
    private int _line;

    public override PageId GetId() => PageId.Shop;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        SoundManager.Play_BGM(Music);
        _entered = null;
        UpdateView();
    }

    public override void Close()
    {
        Send(Process.end);
        _refreshTime.Stop();
        base.Close();
        if (_content != null) _content.OnEndContent();
    }

    /// <summary>Shows another shop, or new goods.</summary>
    public void UpdateView()
    {
        if (_content == null) return;
        var type = ShopContent.CurrentShopType;
        Send(Process.begin, type.ToString());
        _txtTitle.Value = LocalText.GetString($"Shop_{type}");
        _imgSign.Sprite = AtlasService.GetShopSign((TableShopType)type);
        _tabs.SelectQuietly((int)type);
        int[] money = Shops[type].Money;
        Slots.Fill(_currencies, money, static (currency, id) => currency.SetData(id, RewardType.Currency));
        _loopScroll.Init<ShopItemListItem>(_content.Goods.Count, UpdateItem);
        _loopScroll.Refill();
        UpdateLeftCountText();
        UpdateRefreshTime();
        if (_entered == type) Speech();
        else Enter(type);
    }

    /// <summary>Something was bought, here or beside the shop.</summary>
    public void UpdateListView() => _loopScroll.Refresh();

    public void UpdateRefreshTime() => _refreshTime.Begin(Countdown.Soon(DataManager.Shop.NextAt), () => _ = _content.OnRefill(), Countdown.PlainHours);

    protected override void OnStarted()
    {
        _tabs.Changed += OnClick_Tab;
        _tweenKeeper.Finished += Speech;
    }

    protected override void OnShown() => DataManager.Inventory.ChangedInventory += UpdateListView;

    protected override void OnHidden() => DataManager.Inventory.ChangedInventory -= UpdateListView;

    private static void Send(Process process, params string[] args) => GameService.Instance.PlatformService.SendVeskEvent(TS1.ts1_shop, TS2.ts2_shop, process, args);

    private void UpdateLeftCountText()
    {
        int most = DataManager.Shop.RenewMaxCount, left = Math.Max(most - DataManager.Shop.RenewCount, 0);
        _txtLeftCount.Value = string.Create(CultureInfo.InvariantCulture, $"{left}/{most}");
        _btnReset.LooksEnabled = left > 0;
    }

    /// <summary>The keeper comes to the counter, and speaks once there.</summary>
    private void Enter(ShopType type)
    {
        (_entered, _line) = (type, 0);
        GameUtils.SetUINpcSpine(_sgKeeper, Shops[type].Keeper, usePosition: false, useScale: false);
        _speech.GameObject.SetActive(false);
        _tweenKeeper.ResetToBeginning();
        _tweenKeeper.PlayForward();
    }

    private void Speech()
    {
        _speech.GameObject.SetActive(true);
        if (!_speech.CanPlaying || ShopContent.CurrentShop is not { } shop) return;
        string? line = _line switch
        {
            0 => shop.NpcDefaultStringId01,
            1 => shop.NpcDefaultStringId02,
            _ => MetaTableManager.ShopCustomRepository.Get(shop.ShopType).GetStringId(DataManager.User.User?.Level ?? 1),
        };
        _line = (_line + 1) % 3;
        _speech.SetPlaySpeech(LocalText.GetString(line));
    }

    private void UpdateItem(ShopItemListItem row, int index)
    {
        if (_content == null || index >= _content.Goods.Count) return;
        row.UpdateView(_content.Goods[index]);
        row.ClickEvent = goods => _content.OpenShopBuyInfoPopup((ShopItemListItemData)goods);
    }

    private void OnClick_Tab(int index)
    {
        // The tab is lit when the goods are there.
        _tabs.SelectQuietly((int)ShopContent.CurrentShopType);
        if (_content != null && (ShopType)index != ShopContent.CurrentShopType) _ = _content.DisplayAsync((ShopType)index);
    }

    [Bind] private void OnClick_Back() => OnClick_Escape();

    [Bind] private void OnClick_Npc() => Speech();

    [Bind]
    private void OnClick_Reset()
    {
        if (_content != null) _content.OnReset();
    }

    [Bind] private void OnClick_BuyDia() => LobbyScene.Run(static lobby => lobby.PackageShopBuyDia());
}
