/*
 * Fills a popup from one defence record, for a war or a duel: who defends, with what power, and
 * the key to attack. OnInitialize draws what stays fixed and ends with ShowBattle, which works out
 * whether an attack can still begin and sizes the window to match. In a war ShowBattle also gives
 * itself to the countdown as the callback, so the same method redraws the lower part later. Close
 * stops that countdown before the popup goes.
 */
using System.Globalization;
using Game.Data;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Heroes;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using static Game.Features.GuildWars.GuildWarDefenseInfoContent;

namespace Game.Features.GuildWars;

/// <summary>Who defends, and the key to attack them. In a war it says how many attacks are left, and shuts when no more can begin.</summary>
public sealed class GuildWarDefenseInfoPopup : Popup<GuildWarDefenseInfoContent>
{
    [Bind] private Transform _rtView;
    [Bind] private UserMark _userMark;
    [Bind] private Text _txtNickname;
    [Bind] private Text _txtPower;
    [Bind] private GameObject _goWarField;
    [Bind] private GameObject _goDuelField;
    [Bind] private GuildWarDefenseInfoSpineSet[] _figures = [];
    [Bind] private HeroListItemLarge[] _cells = [];
    [Bind] private GameObject _goNotParticipant;
    [Bind] private GameObject _goBattleGuide;
    [Bind] private GameObject _goBattle;
    [Bind] private Button _btnStart;
    [Bind] private Text _txtAttackCount;
    [Bind] private Button _btnDuel;
    [Bind] private Countdown _userTime;

    // The window is as high as what it shows: the defence alone, a line below it, and the key.
    [Bind] private float _bareHeight;
    [Bind] private float _lineHeight;
    [Bind] private float _keyHeight;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        var data = _content.Data;
        bool isDuel = data.Type == DefenceInfoType.GuildDuel;
        _goWarField.SetActive(!isDuel);
        _goDuelField.SetActive(isDuel);
        _txtNickname.Value = data.Nickname;
        _txtPower.Value = data.Power.ToString("n0", CultureInfo.InvariantCulture);
        _userMark.UpdateView(data.Insignia.Thumbnail, data.Insignia.Frame, data.Insignia.Flag, data.Insignia.Title);
        // A slot beyond the end of the list gets null and is hidden: with three slots and two
        // defenders, slot 2 stays empty. The loop counts by _figures, so _cells needs at least as
        // many entries.
        for (int i = 0; i < _figures.Length; i++) ShowDefender(i, data.UnitInfos.ElementAtOrDefault(i));
        _txtAttackCount.Value = string.Create(CultureInfo.InvariantCulture, $"{data.AttackCount}/{data.AttackMaxCount}");
        // The click handler reads this flag again to choose between attacking and telling the
        // player why it cannot be done.
        _btnStart.LooksEnabled = data is { IsAllDie: false, AttackCount: > 0 };
        _btnStart.GameObject.SetActive(!isDuel);
        _btnDuel.GameObject.SetActive(isDuel);
        ShowBattle();
    }

    public override void Close()
    {
        _userTime.Stop();
        base.Close();
    }

    protected override void OnStarted()
    {
        _btnStart.Clicked += OnClick_StartBattle;
        _btnDuel.Clicked += OnClick_StartBattle;
    }

    private void ShowDefender(int slot, UnitInfo? unit)
    {
        _figures[slot].GameObject.SetActive(unit != null);
        _cells[slot].GameObject.SetActive(unit != null);
        if (unit == null) return;
        _figures[slot].UpdateView(unit.Hero, unit.Hp);
        _cells[slot].UpdateView(unit.ListItemData);
    }

    /// <summary>What can be done about it, as long as an attack can still begin.</summary>
    private void ShowBattle()
    {
        var data = _content.Data;
        bool isWar = data.Type == DefenceInfoType.GuildWar;
        // A duel needs just the two flags. A war also needs time left, and exactly zero counts as
        // over.
        bool canBattle = data is { IsBattle: true, IsParticipant: true } && (!isWar || GuildDataManager.GetWarEndTimeMs(true, data.EndTime) > TimeSpan.Zero);
        _goNotParticipant.SetActive(!data.IsParticipant);
        _goBattleGuide.SetActive(isWar && canBattle);
        _goBattle.SetActive(canBattle);
        // The guide needs canBattle, and that needs a participant, so the two lines never show
        // together and one line height is enough. A participant in an open war gets bare, line and
        // key height; a duel that can be fought gets bare and key height.
        _rtView.Height = _bareHeight + (_goNotParticipant.ActiveSelf || _goBattleGuide.ActiveSelf ? _lineHeight : 0) + (canBattle ? _keyHeight : 0);
        if (isWar && canBattle) _userTime.Begin(GuildDataManager.GetWarUserEndTime(data.EndTime), ShowBattle);
        else _userTime.Stop();
    }

    private void OnClick_StartBattle()
    {
        var data = _content.Data;
        // A duel starts whatever the flag says. In a refused war attack the fallen defenders are
        // named first, even if no attacks are left either.
        if (data.Type == DefenceInfoType.GuildDuel || _btnStart.LooksEnabled) _ = _content.OnStartBattle();
        else if (data.IsAllDie) ToastManager.ShowSystemMsgStringId("Guild_War_Another_member_RegenTime");
        else DataManager.Guild.TellOfNoAttacks();
    }
}
