using System.Globalization;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Widgets;
using QvApiModels.League.TopHonor;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvValues;

namespace Game.Features.Leagues;

/// <summary>A place in the tournament, and whoever has reached it. Its colour follows from the player's place in the first round.</summary>
public sealed class BracketChartPlayer : ContentViewBase
{
    /// <summary>Purple, red, green, blue, as their grounds.</summary>
    private static readonly Color[] Inks = [UIUtils.StringToColor("6426B4"), UIUtils.StringToColor("B01648"), UIUtils.StringToColor("167A4A"), UIUtils.StringToColor("2257C8")];

    [Bind] private Button? _btnClick;
    [Bind] private GameObject _goFilled;
    [Bind] private GameObject _goOpen;
    [Bind] private Image? _imgBg;
    [Bind] private GameObject? _winFrame;
    [Bind] private UserThumbnail _thumbnail;
    [Bind] private Text _txtUserName;
    [Bind] private Text _txtGuildName;
    [Bind] private GameObject? _goBattle;
    [Bind] private Text? _txtScore;
    [Bind] private Text? _txtBattleCount;
    [Bind] private Image? _iconBattle;
    [Bind] private GameObject? _goVote;
    [Bind] private Text? _txtRate;
    [Bind] private GameObject? _goChoice;
    [Bind] private GameObject? _goChosen;

    private Action<long>? _onClick;

    /// <summary>The place of the tournament's winner.</summary>
    public bool IsFirst { get; set; }

    /// <summary>0 while nobody has reached this place.</summary>
    [NotInLayout]
    public long UserId { get; private set; }

    /// <summary>Nobody is here yet.</summary>
    public void Clear()
    {
        UserId = 0;
        SetClickAction(null);
        _goFilled.SetActive(false);
        _goOpen.SetActive(true);
        foreach (var part in new[] { _winFrame, _goBattle, _goVote, _goChoice })
            if (part != null) part.SetActive(false);
    }

    /// <param name="participant">Who has reached the place.</param>
    /// <param name="index">Their place in the first round, counted from 1.</param>
    public void UpdateView(TournamentParticipant participant, int index)
    {
        UserId = participant.UserId;
        _goFilled.SetActive(true);
        _goOpen.SetActive(false);
        _thumbnail.UpdateView(participant.ThumbnailMetaId, participant.FrameId);
        string name = participant.Nickname ?? "";
        _txtUserName.Value = IsFirst ? LocalText.GetStringFormat("Top_Honor_Tournament_List_1st", name) : name;
        _txtGuildName.Value = participant.GuildName ?? "";
        _txtGuildName.GameObject.SetActive(!string.IsNullOrEmpty(participant.GuildName));
        if (_imgBg != null && index > 0) _imgBg.Sprite = AtlasService.GetTopHonorParticipantBg(index);
        if (_txtScore == null || _txtBattleCount == null || _iconBattle == null) return;
        _txtScore.Color = _txtBattleCount.Color = _iconBattle.Color = Inks[Math.Max(index, 0) % Inks.Length];
    }

    public void UpdateWinFrame(bool isWin)
    {
        if (_winFrame != null) _winFrame.SetActive(isWin);
    }

    /// <param name="action">Without one the place is no key, and does not sink under the finger.</param>
    public void SetClickAction(Action<long>? action)
    {
        _onClick = action;
        if (_btnClick != null) _btnClick.Enabled = action != null;
    }

    /// <summary>What the player has won in this round, and how many attacks they have left.</summary>
    public void SetScoreAndCount(int score, int count, int maxCount)
    {
        if (_goBattle == null || _txtScore == null || _txtBattleCount == null) return;
        _goBattle.SetActive(true);
        _txtScore.Value = score.ToString("n0", CultureInfo.InvariantCulture);
        _txtBattleCount.Value = string.Create(CultureInfo.InvariantCulture, $"{maxCount - count}/{maxCount}");
    }

    /// <summary>Which share of all cheers for this player.</summary>
    public void UpdatePercentage(float rate)
    {
        if (_goVote == null || _txtRate == null) return;
        _goVote.SetActive(true);
        _txtRate.Value = string.Create(CultureInfo.InvariantCulture, $"{rate * 100:0.##}%");
    }

    /// <summary>While one chooses, there is a box to tick.</summary>
    public void SetVoteMode(bool isActive, bool isChosen)
    {
        if (_goChoice == null || _goChosen == null) return;
        _goChoice.SetActive(isActive);
        _goChosen.SetActive(isChosen);
    }

    protected override void OnStarted()
    {
        if (_btnClick != null) _btnClick.Clicked += OnClick;
    }

    private void OnClick()
    {
        if (UserId != 0) _onClick?.Invoke(UserId);
    }
}
