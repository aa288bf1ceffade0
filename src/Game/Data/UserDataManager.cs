using Game.Services;
using QvApiModels.Member;

namespace Game.Data;

/// <summary>The player: account, profile, marks and achievements.</summary>
public sealed partial class UserDataManager : FeatureData
{
    private User? _user;

    public event Action? ActionThumbnail;
    public event Action? ActionTitle;
    public event Action? ActionFlag;
    public event Action? ActionFrame;
    public event Action? ActionNickname;
    public event Action? ActionLevelup;
    public event Action? ActionExp;
    public event Action? ActionPower;

    /// <summary>The player at the platform.</summary>
    public int MemberId { get; set; }

    /// <summary>The platform's proof of the player. It is never written down.</summary>
    public string AccessToken { get; set; } = "";

    /// <summary>0 before the login.</summary>
    public long UserId => _user?.UserId ?? 0;

    /// <summary>Null before the login. A new record raises no event: the changes that players see come through the methods below.</summary>
    public User? User
    {
        get => _user;
        set
        {
            ArgumentNullException.ThrowIfNull(value);
            _user = value;
            SetProfileUser();
            SetInsigniaThumbnail(value.ThumbnailMetaId);
            if (value.CurrentTime > 0) Util.SetTimeGap(value.CurrentTime);
        }
    }

    public void DoChangedThumbnail() => ActionThumbnail?.Invoke();

    public void DoChangedTitle() => ActionTitle?.Invoke();

    public void DoChangedFlag() => ActionFlag?.Invoke();

    public void DoChangedFrame() => ActionFrame?.Invoke();

    public void DoChangedNickname() => ActionNickname?.Invoke();

    public void DoChangedExp() => ActionExp?.Invoke();

    public void DoChangedPower() => ActionPower?.Invoke();

    /// <summary>Before the game starts again.</summary>
    public void Clear() => LoginCheck = false;

    public void SetThumbnail(int thumbnailId)
    {
        if (_user == null) return;
        bool isNew = _user.ThumbnailMetaId != thumbnailId;
        _user.ThumbnailMetaId = thumbnailId;
        SetProfileUser();
        SetInsigniaThumbnail(thumbnailId);
        if (isNew) DoChangedThumbnail();
    }

    public void SetNickname(string nickname)
    {
        if (_user == null) return;
        bool isNew = _user.Nickname != nickname;
        _user.Nickname = nickname;
        SetProfileUser();
        if (!isNew) return;
        Device.SetCrashlyticsNickname(nickname);
        DoChangedNickname();
    }

    /// <summary>Only a higher level is news.</summary>
    public void SetLevel(int level)
    {
        if (_user == null) return;
        bool isHigher = level > _user.Level;
        _user.Level = level;
        SetProfileUser();
        if (isHigher) DoChangedLevel(level);
    }

    public void SetExp(long exp)
    {
        if (_user == null) return;
        bool isNew = _user.Exp != exp;
        _user.Exp = exp;
        SetProfileUser();
        if (isNew) DoChangedExp();
    }

    private void DoChangedLevel(int level)
    {
        Device.AppEventLevelup(level);
        Device.SetCrashlyticsUserLevel(level);
        ActionLevelup?.Invoke();
        Managers.Packageshop.NeedReceiveTimeDealPackageOnUserLevelUp(level);
    }
}
