using System.Globalization;
using Game.Services.Delivery;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Options;

/// <summary>The settings, and on a second tab what there is to know about the game and the player's account.</summary>
public sealed class SettingPage : Page<SettingContent>
{
    [Bind] private ToggleGroup _tabs;
    [Bind] private GameObject[] _sheets = [];
    [Bind] private ScrollView _scroll;
    [Bind] private Slider _sliderVolumeBackground;
    [Bind] private Slider _sliderVolumeEffect;
    [Bind] private Button _btnLanguage;
    [Bind] private SettingAlarmItem[] _alarms = [];
    [Bind] private UILayoutContainer _accounts;
    [Bind] private UILayoutContainer _servers;
    [Bind] private Text _txtMemberId;
    [Bind] private Image _imgLogo;
    [Bind] private Text _txtAppVersion;
    [Bind] private GameObject _goAchievement;
    [Bind] private GameObject _goCps;

    public override PageId GetId() => PageId.Setting;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        ShowSheet(0);
        _scroll.Offset = default;
        _tabs.SelectQuietly(0);
        _sliderVolumeBackground.Value = GameService.Instance.SoundManager.BgmVolume;
        _sliderVolumeEffect.Value = GameService.Instance.SoundManager.EffectVolume;
        _btnLanguage.Text = UIUtils.GetLanguageString(GameService.Instance.GetLocalizeType());
        UpdateInfo();
        UpdateAlarms();
        UpdateAccounts();
        UpdateServers();
    }

    public override void Close()
    {
        base.Close();
        if (_content != null) _content.Alarms.Apply();
    }

    /// <summary>Whoever closes the game here has chosen, too.</summary>
    protected override void OnQuit()
    {
        if (IsOpened && _content != null) _content.Alarms.Apply();
    }

    public void UpdateAccounts()
    {
        _accounts.Clear();
        foreach (var provider in _content == null ? [] : _content.SnsProviders)
        {
            var row = _accounts.AddElement<SnsListItem>();
            row.UpdateView(new SnsListItem.ItemData { SnsProvider = provider, Category = SnsListItem.ItemData.CategoryType.Setting });
            row.ClickEvent = OnClick_Account;
        }
    }

    protected override void OnStarted()
    {
        _tabs.Changed += ShowSheet;
        _sliderVolumeBackground.Changed += _ => OnVolume();
        _sliderVolumeEffect.Changed += _ => OnVolume();
        foreach (var alarm in _alarms) alarm.Turned += OnToggle_AlarmSetting;
    }

    private void ShowSheet(int tab)
    {
        for (int i = 0; i < _sheets.Length; i++) _sheets[i].SetActive(i == tab);
    }

    private void UpdateInfo()
    {
        var (user, game) = (DataManager.User, GameService.Instance);
        _imgLogo.Sprite = Sprites.Find(Languages.Of(game.GetLocalizeType()).Logo);
        _txtMemberId.Value = user.MemberId.ToString(CultureInfo.InvariantCulture);
        string version = $"Version: {game.BuildConfig.GetInfoType(InfoType.Version)}";
        _txtAppVersion.Value = game.CDNConfig.IsDevServer ? string.Create(CultureInfo.InvariantCulture, $"{version}({user.UserId})") : version;
        _goAchievement.SetActive(!game.PlatformService.IsHuawei);
        _goCps.SetActive(game.PlatformService.WithCPS is { IsCPSAvailable: true });
    }

    private void UpdateAlarms()
    {
        if (_content == null) return;
        foreach (var alarm in _alarms) alarm.Show(_content.Alarms[alarm.Type]);
    }

    private void UpdateServers()
    {
        _servers.Clear();
        foreach (var server in _content == null ? [] : _content.Servers)
        {
            var row = _servers.AddElement<ServerListItem>();
            row.UpdateView(new ServerListItem.ItemData(server, SettingContent.IsSelected(server)));
            row.ClickEvent = OnClick_Server;
        }
    }

    private void OnVolume() => SettingContent.SetVolumes(_sliderVolumeBackground.Value, _sliderVolumeEffect.Value);

    private void OnToggle_AlarmSetting(AlarmType type, bool isOn)
    {
        if (_content == null) return;
        _content.Alarms.Turn(type, isOn);
        UpdateAlarms();
    }

    private void OnClick_Account(ListItem.ListItemData data)
    {
        if (_content != null) _content.SnsConnect(((SnsListItem.ItemData)data).SnsProvider);
    }

    private void OnClick_Server(ListItem.ListItemData data)
    {
        if (_content != null) _content.SelectServer(((ServerListItem.ItemData)data).Server);
    }

    private void Run(Action<SettingContent> what)
    {
        if (_content != null) what(_content);
    }

    [Bind] private void OnClick_Back() => OnClick_Escape();

    [Bind] private void OnClick_Language() => Run(static settings => settings.ShowLanguageSettingPopup());

    [Bind] private void OnClick_PuzzleBlock() => Run(static settings => settings.ShowBlockSettingPopup());

    [Bind] private void OnClick_Logout() => Run(static settings => settings.Logout());

    [Bind] private void OnClick_Unregister() => Run(static settings => settings.Unregister());

    [Bind]
    private void OnClick_CopyMemberId()
    {
        Clipboard.Text = _txtMemberId.Value;
        ToastManager.ShowSystemMsgGetSystemStringId("Setting_Copied");
    }

    [Bind] private void OnClick_ShowDiamonds() => Run(static settings => settings.ShowDiamondPopup());

    [Bind] private void OnClick_CPS() => Run(static settings => settings.OnSelectCPS());

    [Bind] private void OnClick_Achievement() => Run(static settings => settings.ShowAchievement());

    [Bind] private void OnClick_CustomerCenter() => GameService.Instance.PlatformService.OpenCustomerCenterV2();

    [Bind] private void OnClick_Agreements() => GameService.Instance.PlatformService.OpenTermsAndPolicy();

    [Bind] private void OnClick_Privacy() => GameService.Instance.PlatformService.OpenPrivacyPolicy();
}
