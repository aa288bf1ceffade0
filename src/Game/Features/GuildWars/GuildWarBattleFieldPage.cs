using Game.Data;
using Game.Services;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows.Guilds;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.GuildWars;

/// <summary>Both guilds, castle by castle, the strongest first. A tap on a castle shows who defends it.</summary>
public sealed class GuildWarBattleFieldPage : Page<GuildWarBattleFieldContent>
{
    [Bind] private Button _btnBack;
    [Bind] private Button _btnPointsRank;
    [Bind] private Button _btnParticipation;
    [Bind] private GameObject _goTime;
    [Bind] private GameObject _goTimeOver;

    /// <summary>Until no new attack may begin, and from then on until the war is over.</summary>
    [Bind] private Countdown _remainTime;

    /// <summary>Until night falls and everybody has another attack.</summary>
    [Bind] private Countdown _night;
    [Bind] private GameObject _goAttackCount;
    [Bind] private Text _txtAttackCount;
    [Bind] private GameObject _goNotParticipant;
    [Bind] private GuildWarGuildInfo _player;
    [Bind] private GuildWarGuildInfo _opponent;
    [Bind] private GuildWarScore[] _scores = [];
    [Bind] private GameObject _goNoScore;
    [Bind] private ListView _lanes;

    public override PageId GetId() => PageId.GuildWarBattleField;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _lanes.Init<GuildWarBattleFieldListItem>(_content.Data.Lanes.Count, UpdateScrollItem);
        _lanes.Refill();
    }

    /// <summary>Also when the player comes back from the troop: the opponent may have been lost to somebody else.</summary>
    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        SoundManager.Play_BGM("BGM_GuildWar_Lobby");
        _content.SetData();
        UpdateView();
    }

    /// <summary>The page of the war looks anew how it stands.</summary>
    public override void Close()
    {
        _remainTime.Stop();
        _night.Stop();
        _content.OnEndContent();
        base.Close();
        _ = ContentBase.OfScene<GuildWarContent>().RefreshReqWar();
    }

    public void UpdateView()
    {
        var field = _content.Data.Field;
        _player.UpdateView(field.PlayerWarGuildInfo);
        _opponent.UpdateView(field.OpponentWarGuildInfo);
        _goNoScore.SetActive(field.WarVictoryPointsRecords is not { Count: > 0 });
        for (int i = 0; i < _scores.Length; i++) _scores[i].UpdateView(field.WarVictoryPointsRecords?.ElementAtOrDefault(i));
        _txtAttackCount.Value = LocalText.GetStringFormat("Guild_War_Battlefield_Attack_Count", _content.Data.EntryAttackCount, field.AttackMaxCount);
        _lanes.SetCount(_content.Data.Lanes.Count);
        _lanes.Refresh();
        ShowTime();
        long night = DataManager.Guild.WarNightAt + Util.ClockTolerance;

        // When it falls while another page lies over this one, the field is looked at on the way back.
        if (night > Util.GetCurrentTimeStampMilliseconds()) _night.Begin(night, () => _ = _content.LookAgain());
    }

    protected override void OnStarted()
    {
        _btnBack.Clicked += () => OnClick_Escape();
        _btnPointsRank.Clicked += () => _content.OnVictoryPointsRank();
        _btnParticipation.Clicked += () => _content.OnParticipationRecord();
    }

    protected override void OnShown() => DataManager.Guild.ActionWarBattleField += UpdateData;

    protected override void OnHidden()
    {
        // At the end of the game the guild may be gone already.
        if (DataManager.Guild != null) DataManager.Guild.ActionWarBattleField -= UpdateData;
    }

    private void UpdateData() => _content.UpdateData();

    private void ShowTime()
    {
        var data = _content.Data;
        bool isUserTime = !data.IsEndWar && GuildDataManager.GetWarEndTimeMs(true, data.Field.EndTime) > TimeSpan.Zero;
        _goTime.SetActive(data.IsEndWar || isUserTime);
        _goTimeOver.SetActive(!_goTime.ActiveSelf);
        _goAttackCount.SetActive(data.IsParticipant && isUserTime);
        _goNotParticipant.SetActive(!data.IsParticipant && !data.IsEndWar);
        if (isUserTime) _remainTime.Begin(GuildDataManager.GetWarUserEndTime(data.Field.EndTime), ShowTime);
        else _remainTime.Begin(Countdown.Soon(data.Field.EndTime), () => CallLater(0, Close));
    }

    private void UpdateScrollItem(GuildWarBattleFieldListItem row, int index)
    {
        row.ClickEventMemberState = (type, card) => _content.OnDefenseInfo(type, card);
        row.Regenerated = () => _ = _content.LookAgain();
        row.UpdateView(_content.Data.Lanes[index]);
    }
}
