using System.Globalization;
using Game.Services;
using QvApiModels.ChallengeTower;
using QvEngine.Storage;
using TowerData = QvMetaTable.Tables.TowerData;

namespace Game.Data;

/// <summary>The challenge tower: floors cleared, season and ranking.</summary>
public sealed class ChallengeTowerDataManager : FeatureData
{
    /// <summary>The floor chosen to play.</summary>
    public TowerData? TowerData { get; private set; }

    public LobbyResponse? LobbyResponse { get; private set; }

    /// <summary>The highest floor that the last lobby answer named, or <see cref="GetFirstTowerData"/>.</summary>
    public Stage? TopClearedStage { get; private set; }

    public List<Stage> ClearedStages { get; private set; } = [];

    /// <summary>In Unix milliseconds.</summary>
    public long SeasonEndTime { get; private set; }

    /// <summary>Who reached the top first in this season.</summary>
    public Conquer? Conquer { get; private set; }

    public DecksResponse? UsedDecksResponse { get; set; }

    public DeckUpdateRequest? CurrentDeck { get; set; }

    public int CurrentHelperId { get; set; }

    public List<Rank> Ranks { get; private set; } = [];

    public int MyRankOrder { get; private set; }

    public float MyRankPercent { get; private set; }

    public int CurrentPlayingStageId => TowerData?.Id ?? 0;

    public int NextStageId => (TopClearedStage ?? GetFirstTowerData()).NextStageId;

    private static string SeasonKey => $"ChallengeTowerLastSeasonEndTime_{Managers.User.UserId}";

    private string SeasonMark => SeasonEndTime.ToString(CultureInfo.InvariantCulture);

    public void OnLobbyResponse(LobbyResponse response)
    {
        TopClearedStage = response.ClearedStage is [.., var top] ? top : GetFirstTowerData();
        LobbyResponse = response;
        ClearedStages = response.ClearedStage ?? [];
        SeasonEndTime = response.SeasonEndTime;
        Conquer = response.Conquer;
        Device.AddChallengeTowerOpenAlarm(SeasonEndTime - Util.GetCurrentTimeStampMilliseconds());
    }

    public void OnRankResponse(RankResponse response) =>
        (Ranks, MyRankOrder, MyRankPercent) = (response.Ranks ?? [], response.MyRanking, response.MyPercentileRank);

    public void SetTowerDataToPlay(int stageId) => TowerData = Tables.TowerRepository.Get(stageId);

    public Stage? GetClearedData(int stageId) => ClearedStages.Find(stage => stage.StageId == stageId);

    /// <summary>After a victory. The top floor waits for the next lobby answer, which knows its stars.</summary>
    public void AddClearedStage(int stageId) => ClearedStages.Add(new Stage { StageId = stageId });

    public bool HaveConquer() => LobbyResponse?.Conquer != null;

    public bool CanConquerReward() => LobbyResponse is { Conquer: not null, ConquerRewarded: false };

    public bool CanSeasonReward() => LobbyResponse is { PrevSeasonRankReward: true };

    /// <summary>Whether the player has not been in the tower since this season began.</summary>
    public bool IsSeasonChanged() => Managers.User.UserId > 0 && Preferences.GetString(SeasonKey) != SeasonMark;

    public void SetLastEnter()
    {
        if (!IsSeasonChanged()) return;
        Preferences.SetString(SeasonKey, SeasonMark);
        RefreshBadge();
    }

    /// <summary>Forgets which season the player has seen.</summary>
    public void Delete()
    {
        Preferences.DeleteKey(SeasonKey);
        RefreshBadge();
    }

    /// <summary>Stands for the highest floor of somebody who has cleared none: the first is next.</summary>
    public static Stage GetFirstTowerData() => new() { NextStageId = Tables.TowerRepository.GetFirstData()?.Id ?? 0 };

    private static void RefreshBadge() => Managers.Badge.SetData(BadgeDataManager.Category.ChallengeTower);
}
