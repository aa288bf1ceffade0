/*
 * Remembers on the device which boss stories, stage stories and image guides were played, in three
 * lists whose keys carry the user id. A beaten boss is first only noted as unplayed, and
 * CheckAndPlayAdventRaidClearStory plays it later; the other two play first and note afterwards.
 * Before playing, each list is cleaned of entries that match no lobby in _adventLobbies. The
 * lobbies must be loaded by then, because an empty list of lobbies would wipe the stored entries.
 */
using System.Collections;
using Game.Services;
using Game.Shell;
using QvEngine.Storage;

namespace Game.Data;

/// <content>Stories and guides that the player sees once in a season. Each list forgets what belongs to a season that is over.</content>
public sealed partial class AdventDataManager
{
    private static string BossClearedKey => $"AdventBossCleared_{Managers.User.UserId}";

    private static string StoryKey => $"AdventStoryOnceInSeason_{Managers.User.UserId}";

    private static string ImageGuideKey => $"AdventImageGuideOnceInSeason_{Managers.User.UserId}";

    /// <summary>The player has beaten the boss: its story waits for them at the parade.</summary>
    public void SetCurrentAdventRaidCleared()
    {
        if (CurrentAdventLobby is not { } lobby) return;
        var cleared = Read<(int LobbyId, long SeasonId, bool IsPlayed)>(BossClearedKey);
        // The played flag is not compared, so beating the boss again in the same season does not
        // bring its story back.
        if (cleared.Exists(entry => (entry.LobbyId, entry.SeasonId) == (lobby.Id, lobby.SeasonId))) return;
        cleared.Add((lobby.Id, lobby.SeasonId, false));
        Keep(BossClearedKey, cleared);
    }

    /// <summary>Plays the stories that wait. Returns whether there was one.</summary>
    public bool CheckAndPlayAdventRaidClearStory()
    {
        var cleared = ReadRunning<(int LobbyId, long SeasonId, bool IsPlayed)>(BossClearedKey, static entry => (entry.LobbyId, entry.SeasonId));
        bool hasPlayed = false;
        for (int i = 0; i < cleared.Count; i++)
        {
            // An entry whose story did not start stays unplayed and is tried again at the next
            // call.
            if (cleared[i].IsPlayed || !GameService.Instance.StoryManager.PlayAdventBossClearStory(cleared[i].LobbyId, null)) continue;
            cleared[i] = cleared[i] with { IsPlayed = true };
            // Written after each story rather than after the loop, so that one already started
            // stays noted if a later one fails.
            Keep(BossClearedKey, cleared);
            hasPlayed = true;
        }

        return hasPlayed;
    }

    /// <param name="onFinishedStory">Runs after the story, or at once without one.</param>
    public void CheckAndPlayAdventStageStartStory(int lobbyId, long seasonId, AttackType type, int currentStageId, Action? onFinishedStory)
    {
        var seen = ReadRunning<(int LobbyId, long SeasonId, AttackType Type, int StageId, bool IsPlayed)>(
            StoryKey, static entry => (entry.LobbyId, entry.SeasonId));
        if (seen.Contains((lobbyId, seasonId, type, currentStageId, true)))
        {
            onFinishedStory?.Invoke();
            return;
        }

        // The callback is now in the hands of the story manager. When it answers false nothing is
        // noted, and the next visit to this stage asks again.
        if (!GameService.Instance.StoryManager.CheckAndPlayAdventFieldStageStartStory(lobbyId, type, currentStageId, onFinishedStory)) return;
        seen.Add((lobbyId, seasonId, type, currentStageId, true));
        Keep(StoryKey, seen);
    }

    /// <summary>A routine for the battle, which shows the guide itself.</summary>
    public IEnumerator CheckAndPlayImageGuideOnceInSeason(Func<string, IEnumerator> showImageGuide, int lobbyId, long seasonId, string strImageGuide)
    {
        var seen = ReadRunning<(int LobbyId, long SeasonId, string Guide, bool IsPlayed)>(ImageGuideKey, static entry => (entry.LobbyId, entry.SeasonId));
        if (seen.Contains((lobbyId, seasonId, strImageGuide, true))) yield break;
        yield return showImageGuide(strImageGuide);
        // Reached only when the guide's routine has run to its end; a battle left in the middle of
        // it shows the guide again.
        seen.Add((lobbyId, seasonId, strImageGuide, true));
        Keep(ImageGuideKey, seen);
    }

    private static List<T> Read<T>(string key) => StoredRecords.Read<List<T>>(key) ?? [];

    private static void Keep<T>(string key, List<T> entries)
    {
        StoredRecords.Write(key, entries);
        Preferences.Save();
    }

    /// <summary>
    /// Lobby id and season must both match. If lobby 3 now runs season 13, an entry (3, 12) goes
    /// and (3, 13) stays. Storage is written only when something was removed.
    /// </summary>
    private List<T> ReadRunning<T>(string key, Func<T, (int LobbyId, long SeasonId)> seasonOf)
    {
        var entries = Read<T>(key);
        if (entries.RemoveAll(entry => !_adventLobbies.Exists(lobby => (lobby.Id, lobby.SeasonId) == seasonOf(entry))) > 0) Keep(key, entries);
        return entries;
    }
}
