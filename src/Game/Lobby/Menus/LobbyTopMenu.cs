using Game.Services.Texts;
using Game.Shell;
using Game.Stories;
using Game.Ui;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Lobby.Menus;

/// <summary>Who the player is, and what they own. A tap leads to the player's own page.</summary>
public sealed class LobbyTopMenu : ContentViewBase
{
    [Bind] private UserThumbnail _userThumbnail;
    [Bind] private Text _txtNickname;
    [Bind] private ProgressBar _barExp;
    [Bind] private Text _txtLevel;
    [Bind] private Text _txtPower;
    [Bind] private Text _txtGuildName;
    [Bind] private UITopAP _uiTopAP;
    [Bind] private UITopCrystal _uiTopCrystal;
    [Bind] private UITopGold _uiTopGold;
    [Bind] private Button _btnUserSetup;

    /// <param name="isCheck">Whether a lesson that plays keeps the key shut.</param>
    public void SetEnableBtn(bool isCheck) =>
        _btnUserSetup.Interactable = !isCheck || !GameService.Instance.TutorialManager.IsPlaying(TutorialType.OutGame);

    public void SetUserInfo()
    {
        UpdateThumbnailImg();
        UpdateUserNickname();
        UpdateUserLevel();
        UpdateUserExp();
        UpdatePower();
        UpdateGuildName();
        UpdateCurrenciesInfo();
    }

    public void UpdateThumbnailImg()
    {
        if (DataManager.User.Profile?.Insignia is { } insignia) _userThumbnail.UpdateView(insignia);
    }

    public void UpdateUserNickname() => _txtNickname.Value = DataManager.User.User?.Nickname ?? "";

    public void UpdateUserLevel()
    {
        _txtLevel.Value = LocalText.GetStringFormat("UI_Label_Tower_Enemy_Lv", Level);
        UpdateUserExp();
    }

    public void UpdateUserExp()
    {
        long needed = MetaTableManager.UserLevelRepository.GetExpToNext(Level);
        long exp = DataManager.User.User?.Exp ?? 0;
        _barExp.Value = needed > 0 ? MathF.Min((float)exp / needed, 1) : 1;
    }

    public void UpdatePower() => _txtPower.Value = UIUtils.ToMonetary(DataManager.User.HeroTotalPower);

    public void UpdateGuildName() => _txtGuildName.Value = DataManager.Guild.IsInGuildState() ? DataManager.Guild.GuildAndUser?.GuildName ?? "" : "";

    public void UpdateCurrenciesInfo()
    {
        _uiTopGold.UpdateCount();
        _uiTopCrystal.UpdateCount();
    }

    protected override void OnShown()
    {
        var user = DataManager.User;
        user.ActionThumbnail += UpdateThumbnailImg;
        user.ActionFrame += UpdateThumbnailImg;
        user.ActionNickname += UpdateUserNickname;
        user.ActionLevelup += UpdateUserLevel;
        user.ActionExp += UpdateUserExp;
        user.ActionPower += UpdatePower;
        GameService.Instance.TutorialManager.EndedInTown += Unlock;
        _uiTopAP.SetData(DataManager.GameMode.NeedCurrencyId);
        LobbyScene.AskForNews(DataManager.Mission.OnReqMissionLobbyAlarm);
        SetUserInfo();
        SetEnableBtn(true);
    }

    protected override void OnHidden()
    {
        var user = DataManager.User;
        user.ActionThumbnail -= UpdateThumbnailImg;
        user.ActionFrame -= UpdateThumbnailImg;
        user.ActionNickname -= UpdateUserNickname;
        user.ActionLevelup -= UpdateUserLevel;
        user.ActionExp -= UpdateUserExp;
        user.ActionPower -= UpdatePower;
        GameService.Instance.TutorialManager.EndedInTown -= Unlock;
    }

    private int Level => Math.Max(1, DataManager.User.User?.Level ?? 1);

    private void Unlock() => SetEnableBtn(false);

    [Bind]
    private void OnClick_UserSetup()
    {
        if (_btnUserSetup.Interactable) LobbyScene.Run(static lobby => lobby.OnOpenUserSetup());
    }
}
