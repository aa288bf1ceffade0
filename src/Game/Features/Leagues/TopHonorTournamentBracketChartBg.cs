using Game.Ui;
using QvApiModels.League.TopHonor;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Leagues;

/// <summary>The tournament as a stage that one drags sideways: eight players on either side, and the cup in the middle.</summary>
public sealed class TopHonorTournamentBracketChartBg : ContentViewBase
{
    [Bind] private ScrollView _scrollView;

    /// <summary>All places: first the sixteen of the first round from the left to the right half, then eight, four, two, and the winner.</summary>
    [Bind] private BracketChartPlayer[] _players = [];

    /// <summary>In the same order: eight, four and two. The final needs no lines.</summary>
    [Bind] private BracketChartMatch[] _matches = [];

    private Dictionary<long, TournamentParticipant> _participants = [];
    private int _selected;

    /// <summary>The player ticked somebody, or begins to choose.</summary>
    public event Action? Ticked;

    /// <summary>Whom the player cheers for, by their place in the first round; below 1 for nobody.</summary>
    public int SelectedPosition => _selected;

    /// <summary>Draws who has come how far. Places of players whom nobody knows stay open.</summary>
    /// <param name="onClick">Hears whose place was tapped, in the round that is given.</param>
    public void UpdateView(
        IEnumerable<TournamentParticipant>? participants, IEnumerable<TournamentMatchRecord>? records,
        TournamentLevel clickable = TournamentLevel.Undefined, Action<long>? onClick = null)
    {
        _participants = (participants ?? []).DistinctBy(static player => player.UserId).ToDictionary(static player => player.UserId);
        foreach (var player in _players) player.Clear();
        foreach (var match in _matches) match.UpdateWinSlot(0);
        var sorted = (records ?? []).OrderBy(static record => record.Level).ThenBy(static record => record.Position).ToList();
        var first = sorted.Where(static record => record.Level == TournamentLevel.Tournament16).DistinctBy(static record => record.UserId)
            .ToDictionary(static record => record.UserId, static record => record.Position);
        foreach (var record in sorted)
        {
            if (PlayerAt(record.Level, record.Position) is not { } place || place == null || !_participants.TryGetValue(record.UserId, out var player)) continue;
            place.UpdateView(player, first.GetValueOrDefault(record.UserId));
            if (record.Level == clickable) place.SetClickAction(onClick);
            ShowWay(record);
        }
    }

    /// <summary>Scores and attacks of a round. Whoever has not begun has none.</summary>
    public void UpdateBattles(TournamentLevel level, IReadOnlyCollection<TournamentBattleRecord>? battles)
    {
        foreach (var player in PlayersOf(level))
        {
            if (player.UserId == 0) continue;
            var battle = battles?.FirstOrDefault(one => one.UserId == player.UserId);
            player.SetScoreAndCount(battle?.Score ?? 0, battle?.AttackCount ?? 0, battle?.MaxAttackCount ?? 0);
        }
    }

    /// <param name="ownVote">The player's own cheer, which does not count while they think about it anew; 0 for none.</param>
    public void UpdateBetting(long totalVoted, long ownVote = 0)
    {
        long total = totalVoted - (ownVote == 0 ? 0 : 1);
        foreach (var player in PlayersOf(TournamentLevel.Tournament16))
            if (_participants.TryGetValue(player.UserId, out var known))
                player.UpdatePercentage(total < 1 ? 0 : (known.Voted - (player.UserId == ownVote ? 1 : 0)) / (float)total);
    }

    /// <summary>Leaves the tick on the one whom the player cheers for, by their place; below 1 for nobody.</summary>
    public void ShowChoice(int position)
    {
        var players = PlayersOf(TournamentLevel.Tournament16);
        for (int i = 0; i < players.Length; i++) players[i].SetVoteMode(i + 1 == position, i + 1 == position);
    }

    /// <summary>Lets the player tick one of the sixteen.</summary>
    public void SetVoteMode(int position)
    {
        _selected = position;
        var players = PlayersOf(TournamentLevel.Tournament16);
        for (int i = 0; i < players.Length; i++)
        {
            int place = i + 1;
            players[i].SetVoteMode(true, place == position);
            players[i].SetClickAction(_ => SetVoteMode(place));
        }

        Ticked?.Invoke();
    }

    public long UserAt(int position) => PlayerAt(TournamentLevel.Tournament16, position) is { } player && player != null ? player.UserId : 0;

    /// <summary>
    /// Goes to where somebody stands. For who is not in this round, and for nobody (0), it goes to the cup in the middle. So it does in the
    /// final, whose two players stand on either side of the cup.
    /// </summary>
    public void ScrollTo(TournamentLevel level, long userId)
    {
        const float TowardsCup = 0.8f;
        LayoutPass.Run(GameObject);
        var players = PlayersOf(level);
        int at = userId == 0 || level == TournamentLevel.TournamentFinal ? -1 : Array.FindIndex(players, player => player.UserId == userId);
        float width = _scrollView.Content.Width, view = _scrollView.Transform.Width;
        float x = at < 0 ? 0 : players[at].Transform.AnchoredPosition.X * TowardsCup;
        if (width > view) _scrollView.HorizontalPosition = Math.Clamp((((width - view) / 2) + x) / (width - view), 0, 1);
    }

    /// <summary>A place in a later round is a match won in the one before.</summary>
    private void ShowWay(TournamentMatchRecord record)
    {
        if (record.Level <= TournamentLevel.Tournament16) return;
        for (int slot = 1; slot <= 2; slot++)
        {
            if (PlayerAt(record.Level - 1, (2 * (record.Position - 1)) + slot) is not { } before || before == null || before.UserId != record.UserId) continue;
            before.UpdateWinFrame(true);
            int match = FirstOf(record.Level - 1) / 2 + record.Position - 1;
            if (match < _matches.Length) _matches[match].UpdateWinSlot(slot);
        }
    }

    private BracketChartPlayer? PlayerAt(TournamentLevel level, int position) =>
        position >= 1 && position <= CountOf(level) ? _players[FirstOf(level) + position - 1] : null;

    private BracketChartPlayer[] PlayersOf(TournamentLevel level) => _players.AsSpan(FirstOf(level), CountOf(level)).ToArray();

    private static int CountOf(TournamentLevel level) => Data.TopHonorDataManager.GetTournamentLevelNumber(level);

    private static int FirstOf(TournamentLevel level) => 32 - (2 * CountOf(level));
}
