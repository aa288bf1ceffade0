using System.Globalization;
using System.Numerics;
using Game.Battle.Hud;
using Game.Battle.Repeat;
using Game.Data;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using SetupMode = Game.Features.Decks.DeckSetupContent.SetupMode;

namespace Game.Features.Decks;

/// <content>The keys at the foot: go, or keep the troop; and in the league somebody else.</content>
public sealed partial class DeckSetupPage
{
    private const float LabelEdge = 22;
    private const float LabelTop = 8;
    private const float RoomForPrice = 52;

    [Bind] private Button _btnStart;
    [Bind] private Transform _rtStartLabel;
    [Bind] private Image _imgStart;
    [Bind] private Text _txtStart;
    [Bind] private Button _btnLeagueWarReMatch;
    [Bind] private Image _imgReMatch;
    [Bind] private Text _txtReMatch;
    [Bind] private Button _btnRepeatBattle;
    [Bind] private Button _btnFieldType;
    [Bind] private Image _imgFieldType;

    private bool IsEdit => _content.Mode
        is SetupMode.GuildWarEditMode or SetupMode.GuildDuelEditMode or SetupMode.TopHonorParticipateMode or SetupMode.TopHonorTournamentDefenceMode;

    private void StartKeys()
    {
        _btnStart.Clicked += OnClick_Start;
        _btnLeagueWarReMatch.Clicked += OnClick_LeagueWarReMatch;
        _btnRepeatBattle.Clicked += OnClick_RepeatBattle;
        _btnFieldType.Clicked += () => _content.OpenGuildDuelFieldTypePopup(SetFieldTypeButtonImage);
    }

    /// <summary>What the mode's keys say and cost.</summary>
    private void SetStartKeys()
    {
        _btnStart.Text = LocalText.GetString(_content.Mode switch
        {
            SetupMode.TopHonorParticipateMode => DataManager.TopHonor.LeaguePrepareInfoResponse is { Participate: true }
                ? "Guild_War_Defense_Team_Setup_Complete"
                : "Top_Honor_Completed_Apply",
            _ when IsEdit => "Deck_Setup_Edit_Done_Btn",
            _ => "Deck_Setup_Battle_Btn",
        });
        var (currency, price) = GetPrice();
        bool isAttack = _content.Mode == SetupMode.GuildWarMode;
        _imgStart.GameObject.SetActive(currency > 0 || isAttack);
        _imgStart.Sprite = isAttack ? Sprites.Find("unit_i_stat_attack") : AtlasService.GetItemSmallIcon(DataManager.Ap.GetApItem(currency)?.GetApIconName());
        _txtStart.Value = price;

        // Without a price the word has the key to itself.
        _rtStartLabel.SetOffsets(new Vector2(LabelEdge, price.Length > 0 ? RoomForPrice : LabelEdge), new Vector2(-LabelEdge, -LabelTop));

        var mode = DataManager.GameMode.GameMode;

        // Where somebody else waits each time, or one of the day's few passes goes, there is something to see first. Elsewhere a quick finger knows what it does.
        _btnStart.NeedsTouch = !IsEdit && mode is GameMode.LeagueWar or GameMode.TopHonorLeague or GameMode.TopHonorTournament or GameMode.GuildRaid;
        _btnRepeatBattle.GameObject.SetActive(mode == GameMode.Campaign
            ? RepeatBattleService.IsPossibleRepeatBattleStage && !AutoPlayToggle.IgnoreCondition
            : mode is GameMode.Challenge_Tower or GameMode.Sky_Island);
        _btnRepeatBattle.Text = LocalText.GetString(mode == GameMode.Campaign ? "Campaign_Auto_Progress" : "Common_Repeat_Battle");
        var league = _content.Mode == SetupMode.LeagueMode ? DataManager.League.LeagueWarData : null;
        _btnLeagueWarReMatch.GameObject.SetActive(league is { LeagueType: not LeagueType.Master });
        if (league != null) (_imgReMatch.Sprite, _txtReMatch.Value) = (AtlasService.GetCurrencySmallIcon(league.RenewCostId), UIUtils.ToMonetary(league.RenewCostValue));
        _btnFieldType.GameObject.SetActive(_content.Mode == SetupMode.GuildDuelMode);
        if (_content.Mode == SetupMode.GuildDuelMode) SetFieldTypeButtonImage();
    }

    private (int Currency, string Price) GetPrice()
    {
        var mode = DataManager.GameMode;
        switch (_content.Mode)
        {
            case SetupMode.BattleMode or SetupMode.GuildRaidMode or SetupMode.ChallengeMode or SetupMode.TopHonorLeagueMode:
                return (mode.NeedCurrencyId, Write(mode.NeedCurrencyCost));
            case SetupMode.LeagueMode when DataManager.League.LobbyResponse is { } user:
                return (0, LocalText.GetStringFormat("League_Btn_Challenge_RemainCount", user.RemainChallengeCount, user.FreeChallengeAmount));
            case SetupMode.GuildWarMode when DataManager.Guild.WarBattleFieldResponse is { } field:
                return (0, $"{Write(Math.Max(field.AttackMaxCount - field.AttackCount, 0))}/{Write(field.AttackMaxCount)}");
            case SetupMode.TopHonorTournamentAttackMode when DataManager.TopHonor.SelectResponse?.TopHonor is { } state:
                return (0, $"{Write(Math.Max(state.TournamentMaxCount - state.TournamentCount, 0))}/{Write(state.TournamentMaxCount)}");
            case SetupMode.AdventMode:
                return (0, DataManager.Advent.GetStageName());
            default:
                return (0, "");
        }
    }

    /// <summary>A key that cannot be used yet still answers and says why.</summary>
    private void SetEnableButton()
    {
        if (_content == null || !IsOpened) return;
        _btnStart.LooksEnabled = IsEdit && _content.Mode != SetupMode.TopHonorTournamentDefenceMode
            ? _content.SelectedSlotIndex < 0
            : _content.Processor.IsReadyForBattle(out _) && !IsSeeking;
        _btnRepeatBattle.LooksEnabled = _btnStart.LooksEnabled && RepeatBattleService.CanSetOff;
        if (DataManager.League.LeagueWarData is { } league) _btnLeagueWarReMatch.LooksEnabled = CanPayReMatch(league);
    }

    private bool IsSeeking => _content.Mode == SetupMode.LeagueMode && _content.Processor.OpponentHeroDeck == null;

    private static bool CanPayReMatch(QvMetaTable.Tables.LeagueWarData league) => league.RenewCostType == RenewCostType.Ap
        ? DataManager.Ap.IsEnoughAp(league.RenewCostId, league.RenewCostValue)
        : DataManager.Inventory.GetCurrencyAmount(league.RenewCostId) >= league.RenewCostValue;

    private void OnClick_Start()
    {
        // The way into the battle is open already.
        if (GameService.Instance.SceneController.IsBusy) return;
        // An opponent who was found is to be seen first.
        if (_goLeagueWarMatch.ActiveSelf && !IsSeeking) return;

        // The horn is for whoever sets off. A key that only says what is missing clicks.
        bool goes = !IsEdit && !IsSeeking && _content.Processor.IsReadyForBattle(out var missing) && missing == null;
        SoundManager.PlayUISound(goes ? SoundManager.Btn.BattleStart : SoundManager.Btn.Click);
        if (IsSeeking) ToastManager.ShowSystemMsgStringId("League_War_No_Matching_User");
        else if (IsEdit && _btnStart.LooksEnabled) _content.OnUpdateDefenderDeck();
        else if (IsEdit) ToastManager.ShowSystemMsgStringId("Common_DeckSet_NeedComplete");
        else if (_content.Mode == SetupMode.GuildRaidMode && _btnStart.LooksEnabled) _content.OnReqGuildRaidStateAsync();
        else _content.OnStartBattle();
    }

    private void OnClick_RepeatBattle()
    {
        // Also a troop that is ready may need energy from the bag first, or its run would end before it begins.
        bool isReady = _content.Processor.IsReadyForBattle(out var fail);
        if (!isReady || fail != null) fail?.Invoke();
        else if (RepeatBattleService.ReasonToStay is { } reason) ToastManager.ShowSystemMsgStringId(reason);
        else GameService.Instance.RepeatBattleService.OpenSettingPopupOnDeckSetup();
    }

    private void OnClick_LeagueWarReMatch()
    {
        if (DataManager.League.LeagueWarData is not { } league || _goLeagueWarMatch.ActiveSelf) return;
        if (CanPayReMatch(league)) SeekOpponent(true);
        else if (league.RenewCostType == RenewCostType.Ap) DataManager.Ap.OpenApChargingPopup(DataManager.GameMode.NeedCurrencyId, ChargeApOpenType.NotEnough);
        else ToastManager.ShowSystemMsgStringId("Sys_Msg_Require_Currency");
    }

    private void SetFieldTypeButtonImage() => _imgFieldType.Sprite = AtlasService.GetGuildDuelStatRate(Services.Util.GetGuildDuelStatRateData()?.IconName);

    private static string Write(int value) => value.ToString(CultureInfo.InvariantCulture);
}
