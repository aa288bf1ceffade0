using Game.Shell;
using QvApiModels.ContentsUnlock;
using TableContentsType = QvMetaTable.Defines.ContentsType;

namespace Game.Data;

/// <summary>Which features are open. The server says so; it is asked anew when the player has got on.</summary>
public sealed partial class ContentUnlockDataManager : FeatureData
{
    private readonly Dictionary<ContentsType, UnlockType> _contentUnlockStates = [];

    /// <summary>What opened since the last answer but one, until somebody asks for it.</summary>
    private readonly HashSet<ContentsType> _opened = [];

    /// <summary>Whether the player has got on since the last answer, so that more may be open than is known.</summary>
    public bool IsOutdated { get; private set; }

    /// <summary>A new answer has come.</summary>
    public event Action? UpdateContentUnlock;

    /// <summary>What opens features is the player's level and the furthest stage.</summary>
    public void Initialize(UserDataManager user, CampaignDataManager campaign)
    {
        user.ActionLevelup += RequestContentsInfo;
        campaign.ActionChangedClearedStage += _ => RequestContentsInfo();
    }

    public void DoChangedContentUnlock() => UpdateContentUnlock?.Invoke();

    /// <summary>The player has got on, and is just being told so: nothing may come between. Battles without a server open nothing.</summary>
    public void RequestContentsInfo()
    {
        if (GameService.Instance.TestMode) return;
        IsOutdated = true;
        Network.InBackground(() => RequestContentsInfoAsync(null));
    }

    /// <summary>For whoever leads the player to what has opened: should that answer be lost or late, the player waits for another.</summary>
    public Task CatchUp() => IsOutdated ? Network.ContentsUnlock.ContentsInfoAsync(SetContentsUnlock) : Task.CompletedTask;

    public void RequestContentsInfoAsync(Action? done) => Network.ContentsUnlock.ContentsInfoAsync(answer =>
    {
        SetContentsUnlock(answer);
        done?.Invoke();
    });

    public void SetContentsUnlock(ContentsUnlockResponse response)
    {
        IsOutdated = false;
        List<ContentsUnlockInfo> infos = response.contentsUnlockInfos ?? [];
        foreach (var info in infos)
        {
            if (info.UnlockType == UnlockType.Lock) _opened.Remove(info.ContentsType);
            else if (_contentUnlockStates.GetValueOrDefault(info.ContentsType, UnlockType.Unlock) == UnlockType.Lock) _opened.Add(info.ContentsType);
        }

        _contentUnlockStates.Clear();
        foreach (var info in infos) _contentUnlockStates[info.ContentsType] = info.UnlockType;

        // Some marks wait for their feature.
        if (_opened.Count > 0) Managers.Badge.SetDatas();
        DoChangedContentUnlock();
    }

    /// <summary>A feature that the server does not list is open.</summary>
    public UnlockType GetContentUnlockState(ContentsType type)
    {
        if (_opened.Contains(type) && Tables.ContentsUnlockCustomRepository.Get((TableContentsType)type) != null)
        {
            _opened.Remove(type);
            Device.AppEventContentsOpen((TableContentsType)type);
        }

        return _contentUnlockStates.GetValueOrDefault(type, UnlockType.Unlock);
    }

    /// <summary>Whether the player may use a feature.</summary>
    public bool IsOpen(ContentsType type) => GetContentUnlockState(type) == UnlockType.Unlock;

    /// <summary>The gate before a feature: goes on when it is open, and otherwise tells the player what opens it.</summary>
    public void OpenContent(ContentsType type, Action? done)
    {
        if (IsOpen(type))
        {
            done?.Invoke();
            return;
        }

        // Should it be open by now, the next touch finds it so.
        if (IsOutdated) RequestContentsInfo();
        if (Tables.ContentsUnlockCustomRepository.Get((TableContentsType)type)?.StringId is { } reason) Toasts.ShowSystemMsgStringId(reason);
    }
}
