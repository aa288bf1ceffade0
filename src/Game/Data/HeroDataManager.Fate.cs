using Game.Services;
using QvApiModels.Hero;
using QvCore.Logics;
using QvMetaTable.Defines;

namespace Game.Data;

/// <content>Fates, which heroes fulfil together, and what they add to every hero.</content>
public sealed partial class HeroDataManager
{
    private readonly List<int> _globalBuffFateLvIds = [];
    private Dictionary<GlobalBuffType, float> _globalBuffValues = [];
    private List<int> _lastFateLvIds = [];
    private FateLobbyResponse? _fateLobby;
    private bool _hasChangedBuffs;

    /// <summary>Each with its levels from the first to the last. Empty until the fates are opened.</summary>
    public List<FateInfo> FateInfos { get; private set; } = [];

    /// <summary>What these levels of fates add up to, of whomever they are.</summary>
    public static Dictionary<GlobalBuffType, float> GetFateBuffValue(List<int>? fateLvDataIds) =>
        Logics.ConvertFateToBuff(Tables.FateLvRepository, KnownLevels(fateLvDataIds)).Buffs;

    /// <summary>What the fates of other players add to their heroes, by player. Empty when the server did not say.</summary>
    public static async Task<Dictionary<long, Dictionary<GlobalBuffType, float>>> GetOpponentFateBuffListAsync(List<long> userIds)
    {
        var answer = await Network.Hero.GetFateBuffListAsync(userIds);
        return (answer?.FateBuffs ?? []).GroupBy(static player => player.UserId)
            .ToDictionary(static player => player.Key, static player => GetFateBuffValue([.. player.SelectMany(static buffs => buffs.FateLvDataIds ?? [])]));
    }

    /// <summary>Asks whether a reward of the fates waits.</summary>
    public void SetFateLobbyResponse() => Network.Hero.GetFateLobbyAsync(answer =>
    {
        _fateLobby = answer;
        Managers.Badge.SetData(BadgeDataManager.Category.Fate);
    });

    public bool CanFateReward() => _fateLobby is { RewardCount: > 0 };

    public void SetFateResponse(FateResponse response)
    {
        FateInfos = response.FateData ?? [];
        foreach (var fate in FateInfos) fate.FateLvData = [.. (fate.FateLvData ?? []).OrderBy(static level => level.Id)];
    }

    public void SetFateInfo(FateInfo fate)
    {
        for (int i = 0; i < FateInfos.Count; i++)
            if (FateInfos[i].Id == fate.Id) FateInfos[i] = fate;
    }

    public FateInfo? GetFateInfoData(int fateMetaId) => FateInfos.Find(fate => fate.Id == fateMetaId);

    /// <summary>The highest level that a fate has reached, or 0.</summary>
    public int GetFateApplyMetaId(int fateMetaId) => GetFateInfoData(fateMetaId)?.FateLvData?.FindLast(static level => level.StateAble)?.Id ?? 0;

    /// <summary>Asks for what the player's fates add.</summary>
    public void SetFateBuffListAsync(Action? done) => SetFateBuffListAsync([Managers.User.UserId], done);

    /// <param name="userIds">The player comes first.</param>
    public void SetFateBuffListAsync(List<long> userIds, Action? done) => Network.Hero.GetFateBuffListAsync(userIds, answer =>
    {
        SetChangeBuffValue(answer);
        SetFateBuffsResponse(answer);
        done?.Invoke();
    });

    /// <summary>Asks anew, and works out all heroes if anything has changed.</summary>
    /// <param name="done">Hears whether it has.</param>
    public void UpdateFateBuffList(Action<bool>? done) => SetFateBuffListAsync(() =>
    {
        if (_hasChangedBuffs)
        {
            foreach (var hero in _heroes)
            {
                SetStat(hero);
                SetPower(hero.UnitMetaId);
            }
        }

        done?.Invoke(_hasChangedBuffs);
    });

    /// <summary>What the player's fates add to a value of every hero.</summary>
    public float GetGlobalBuffValue(StatType type) => GetGlobalBuffValue(Util.GetGlobalBuffConstType(type, true));

    public float GetGlobalBuffValue(GlobalBuffType type) => _globalBuffValues.GetValueOrDefault(type);

    public IReadOnlyList<int> GetGlobalBuffFateLvIds() => _globalBuffFateLvIds;

    private static List<int> KnownLevels(List<int>? fateLvDataIds) => (fateLvDataIds ?? []).FindAll(static id => Tables.FateLvRepository.Get(id) != null);

    private void SetChangeBuffValue(FateBuffsResponse response)
    {
        _hasChangedBuffs = false;
        if (response.FateBuffs is not [var own, ..]) return;
        List<int> levels = own.FateLvDataIds ?? [];
        _hasChangedBuffs = !levels.SequenceEqual(_lastFateLvIds);
        _lastFateLvIds = levels;
    }

    internal void SetFateBuffsResponse(FateBuffsResponse response)
    {
        if (response.FateBuffs is not [var own, ..]) return;
        _globalBuffFateLvIds.Clear();
        _globalBuffFateLvIds.AddRange(KnownLevels(own.FateLvDataIds).Distinct());
        _globalBuffValues = GetFateBuffValue(own.FateLvDataIds);
    }
}
