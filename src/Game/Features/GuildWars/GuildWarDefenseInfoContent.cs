using Game.Data;
using Game.Features.Decks;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using Game.Ui.Rows.Guilds;
using Game.Ui.Rows.Heroes;
using QvApiModels.Guild.Duel;
using QvApiModels.Guild.War;
using QvApiModels.Hero;

namespace Game.Features.GuildWars;

/// <summary>Somebody's defence before it is attacked: in the war between two guilds, or in a duel with a fellow member.</summary>
public sealed class GuildWarDefenseInfoContent : ContentBase
{
    private GuildWarDefenseInfoPopup? _view;
    private Func<Task> _start = static () => Task.CompletedTask;
    private Action? _eventUpdate;

    public enum DefenceInfoType
    {
        GuildWar,
        GuildDuel,
    }

    /// <summary>Known as soon as the popup is open.</summary>
    public InfoData Data { get; private set; } = null!;

    /// <param name="card">The castle on the battlefield.</param>
    /// <param name="attackCount">What the player has left of <paramref name="attackMaxCount"/>.</param>
    /// <param name="attackMaxCount">Until now, in all.</param>
    /// <param name="isParticipant">Whether the player takes part in the war.</param>
    /// <param name="eventUpdate">Draws the battlefield anew: this defence cannot be attacked just now.</param>
    public void SetData(GuildWarMemberState.MemberStateData card, int attackCount, int attackMaxCount, bool isParticipant, Action eventUpdate)
    {
        var guild = DataManager.Guild;
        (_start, _eventUpdate, guild.WarCurrentOpponentUserId) = (OnReqOpponentStatusAsync, eventUpdate, card.UserId);
        var defenders = card.HeroIconDatas.Select((icon, place) => new UnitInfo(icon.Hero, guild.GetWarDefenseMemberPower(card.UserId, icon.Hero), icon.HpShare, place));
        Data = new InfoData(DefenceInfoType.GuildWar, card.UserId, card.Nickname, card.Power, [.. defenders])
        {
            Insignia = (card.ThumbnailMetaId, card.FrameMetaId, card.FlagMetaId, card.TitleMetaId),
            MemberState = card.State,
            IsBattle = !card.IsPlayerTeam && guild.GetWarState() != WarState.EndWar,
            IsParticipant = isParticipant,
            AttackCount = attackCount,
            AttackMaxCount = attackMaxCount,
            EndTime = guild.WarBattleFieldResponse?.EndTime ?? 0,
        };
    }

    /// <param name="user">A fellow member, whose troop is unhurt.</param>
    /// <param name="start">Leads from the popup to the troop that goes against them.</param>
    public void SetDataGuildDuel(GuildDuelUser user, Func<Task> start)
    {
        (_start, _eventUpdate) = (start, null);
        int power = (int)Math.Min(user.BattlePower, int.MaxValue);
        var defenders = (user.CostumedHeroes ?? []).Select(static (hero, place) => new UnitInfo(hero, 0, 1, place));
        Data = new InfoData(DefenceInfoType.GuildDuel, user.UserId, user.NickName ?? "", power, [.. defenders])
        {
            Insignia = (user.ThumbnailMetaId, user.FrameMetaId, user.FlagMetaId, user.TitleMetaId),
            IsBattle = true,
            IsParticipant = true,
        };
    }

    public override void OnStartContent() => PopupManager.OpenPopup(PopupId.GuildWarDefenseInfo, popup =>
    {
        _view = (GuildWarDefenseInfoPopup)popup;
        _view.OnInitialize(this);
    });

    /// <summary>To the troop that attacks. Whoever does not get there can try again.</summary>
    public async Task OnStartBattle()
    {
        if (_view != null) await _view.Hold(() => SceneController.LobbyScene!.Enter(StartAsync));
    }

    private async Task StartAsync()
    {
        await _start();
        if (!IsGone && _view != null && _view.IsOpened && PageManager.CurrentPage is { } page && page != null && page.GetId() == PageId.DeckSetup) _view.Close();
    }

    /// <summary>One attacker holds a defence at a time. The player does from here on, if nobody else was faster.</summary>
    private async Task OnReqOpponentStatusAsync()
    {
        if (Data.MemberState != MemberState.None)
        {
            TellOfOthers(Data.MemberState);
            return;
        }

        var guild = DataManager.Guild;
        if (await NetworkHandler.Guild.AttackerDecksAsync(Data.UserId, null) is not { } answer || IsGone) return;
        guild.SetCurrentWarOpponentInfo(answer.Opponent);
        if (answer.LockId > 0 && answer.LockId != DataManager.User.UserId)
        {
            TellOfOthers(answer.Opponent?.MemberState ?? MemberState.None);
            return;
        }

        guild.SetWarUsedDecksResponse(answer);
        guild.SetWarDeckSetupMode(GuildDataManager.WarDeckSetupMode.DeckSetupMode);
        await OfScene<DeckSetupContent>().OnStartContentAsync();
    }

    private void TellOfOthers(MemberState state)
    {
        GuildDataManager.WarMemberStateToastMessage(state);
        _eventUpdate?.Invoke();
    }

    /// <summary>A defence, and what the player may do about it.</summary>
    public sealed record InfoData(DefenceInfoType Type, long UserId, string Nickname, int Power, IReadOnlyList<UnitInfo> UnitInfos)
    {
        public (int Thumbnail, int Frame, int Flag, int Title) Insignia { get; init; }

        public MemberState MemberState { get; init; } = MemberState.None;

        /// <summary>It is somebody to fight, not a friend to look at.</summary>
        public bool IsBattle { get; init; }

        public bool IsParticipant { get; init; }

        /// <summary>Attacks that the player has left.</summary>
        public int AttackCount { get; init; }

        public int AttackMaxCount { get; init; }

        /// <summary>Of the war, in Unix milliseconds; 0 for none.</summary>
        public long EndTime { get; init; }

        public bool IsAllDie => !UnitInfos.Any(static unit => unit.Hp > 0);
    }

    /// <summary>A defender. <paramref name="Hp"/> is the part of their health that is left.</summary>
    public sealed record UnitInfo(HeroInventoryUnitWithCostume Hero, int Power, float Hp, int Place)
    {
        public HeroListItemLarge.HeroListItemLargeData ListItemData { get; } = new(Hero, Power, false, Place) { IsAcquiredHero = Hp > 0 };
    }
}
