using QvApiModels.Guild;

namespace Game.Data;

/// <content>The guild's daily puzzle.</content>
public sealed partial class GuildDataManager
{
    public AttendanceSeedResponse? AttendanceSeedResponse { get; private set; }

    public AttendanceRewardResponse? AttendanceRewardResponse { get; set; }

    public AttendanceRewardLogResponse? AttendanceRewardLogResponse { get; set; }

    public AttendanceIngameData AttendanceGameData { get; } = new();

    public bool CanAttendance() => !AttendanceGameData.Rewarded;

    public void ClearAttendanceGameData() => AttendanceGameData.Clear();

    public void OnRecvGuildAttendanceSeedAsyncResponse(AttendanceSeedResponse response)
    {
        AttendanceSeedResponse = response;
        AttendanceGameData.OnRecvGuildAttendanceSeedAsyncResponse(response);
    }

    /// <summary>One run of the puzzle.</summary>
    public sealed class AttendanceIngameData
    {
        public long Seed { get; set; }

        public int DestroyBlocks { get; set; }

        /// <summary>Moves that are left.</summary>
        public int RemainCount { get; set; }

        public bool Completed { get; set; }

        /// <summary>Whether today's reward was collected. Outlives the run. Until the guild has answered, nothing calls for it.</summary>
        public bool Rewarded { get; set; } = true;

        public void Clear() => (Seed, DestroyBlocks, RemainCount, Completed) = (0, 0, 0, true);

        public void OnRecvGuildAttendanceSeedAsyncResponse(AttendanceSeedResponse response) =>
            (Seed, DestroyBlocks, RemainCount, Completed) = (response.Seed, response.BlockCount, response.RemainCount, response.RemainCount < 1);

        /// <param name="amount">May be below zero.</param>
        public void IncreaseRemainCount(int amount) => RemainCount = Math.Max(0, RemainCount + amount);

        /// <inheritdoc cref="IncreaseRemainCount"/>
        public void IncreaseDestroyBlockCount(int amount) => DestroyBlocks = Math.Max(0, DestroyBlocks + amount);

        public void SetGameComplete() => (RemainCount, Completed) = (0, true);

        public void SetRewarded() => Rewarded = true;

        public void OnRecvGuildLobbyResponse(GuildAttendanceLobby? lobby) => Rewarded = lobby?.IsRewarded ?? Rewarded;
    }
}
