using Game.Services.Texts;
using Game.Ui.Popups;
using QvApiModels.ErrorCodes;
using QvApiModels.League;
using QvSdk;

namespace Game.Requests;

/// <content>Lobby and battle need opponents. When the server has none for the player yet, they are matched first.</content>
public sealed partial class LeagueRequest
{
    /// <returns>Null when there is no lobby to show, and the player knows why.</returns>
    public Task<LeagueLobby?> GetLobbyAsync(Action<LeagueLobby>? done = null, Action? doneError = null) =>
        WithOpponents(new Order<LeagueLobby>(nameof(GetLobbyAsync), id => Client.League.GetLobbyV2Async(id), done)
        {
            Failed = doneError,
            Refused = refusal =>
                TellWhen(refusal, QvErrorCode.ECL_LEAGUE_IN_SETTLEMENT, "League_Being_Settlement", doneError) ||
                TellWhen(refusal, QvErrorCode.ECL_LEAGUE_DECK_NOT_FOUND, "League_Not_Enough_Open_Condition", doneError),
        });

    public void LeaguePrepareAsync(long opponentId, Deck? deck, List<int>? heroMetaIds, bool useCurrency, Action<ChallengeResponse>? done) =>
        _ = WithOpponents(new Order<ChallengeResponse>(nameof(LeaguePrepareAsync), id => Client.League.LeaguePrepareAsync(id, opponentId, deck, heroMetaIds, useCurrency), done)
        {
            IsGuarded = true,
        });

    /// <param name="done">Gets null when nobody is left to fight, or when the line failed.</param>
    /// <param name="refused">Runs after any other refusal, of which the player was told.</param>
    public void MatchMakeAsync(Action<MatchMakeResponse?>? done, Action? refused = null)
    {
        bool isRefused = false;
        Send(new Order<MatchMakeResponse>(nameof(MatchMakeAsync), id => Client.League.MatchMakeAsync(id), done)
        {
            Refused = refusal =>
            {
                isRefused = true;
                return When(refusal, QvErrorCode.ECL_LEAGUE_NO_MORE_MATCHING_USER, () => done?.Invoke(null));
            },
            Failed = () =>
            {
                if (!isRefused) done?.Invoke(null);
                isRefused = false;
            },
            Told = _ => refused?.Invoke(),
        });
    }

    private static bool TellWhen(QvApiException refusal, int resultCode, string textKey, Action? done) =>
        When(refusal, resultCode, () => PopupManager.Instance.OpenMessagePopup(LocalText.GetString(textKey), done));

    /// <summary>One matching for each thing that the player does: a server that always wants another must not keep them waiting for ever.</summary>
    private async Task<T?> WithOpponents<T>(Order<T> order)
    {
        bool needsMatching = false;
        var answer = await SendAsync(order with
        {
            Refused = refusal => order.Refused?.Invoke(refusal) == true || (needsMatching = refusal.ResultCode == QvErrorCode.ECL_LEAGUE_NEED_MATCH_MAKE),
        });
        if (!needsMatching) return answer;
        if (await FindOpponents()) return await SendAsync(order);
        order.Failed?.Invoke();
        return default;
    }

    /// <summary>False when the server refused, of which the player was told. That nobody is left to fight is for the lobby to say.</summary>
    private async Task<bool> FindOpponents()
    {
        bool isNobodyLeft = false;
        var answer = await SendAsync(new Order<MatchMakeResponse>(nameof(MatchMakeAsync), id => Client.League.MatchMakeAsync(id))
        {
            Refused = refusal => isNobodyLeft = refusal.ResultCode == QvErrorCode.ECL_LEAGUE_NO_MORE_MATCHING_USER,
        });
        return answer != null || isNobodyLeft;
    }
}
