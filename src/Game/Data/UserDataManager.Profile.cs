using QvApiModels.Hero;
using QvApiModels.Member;

namespace Game.Data;

/// <content>How the player appears to others, and who are the strongest heroes.</content>
public sealed partial class UserDataManager
{
    /// <summary>The player's own. Null before the start has asked for it.</summary>
    public Profile? Profile { get; private set; }

    /// <summary>The sum of the strongest heroes.</summary>
    public int HeroTotalPower { get; private set; }

    public void SetProfile(Profile profile)
    {
        Profile = profile;
        if (profile.User != null) User = profile.User;
        SetBattlePowerTopHeroes(profile.BattlePowerTopHeroes);
        LoadProfileNewItem();
    }

    /// <summary>Makes the player's record that of the profile too, so that both always say the same.</summary>
    public void SetProfileUser()
    {
        if (Profile != null && _user != null) Profile.User = _user;
    }

    /// <summary>A hero has come or grown: asks who are the strongest now. Nobody has to wait for it.</summary>
    public static void RequestBattlePowerTopHeroes() =>
        Network.InBackground(static () => Network.Hero.GetBattlePowerTop5HeroListAsync(static answer => Managers.User.SetBattlePowerTopHeroes(answer.BattlePowerTopHeroes)));

    public void SetBattlePowerTopHeroes(List<BattlePowerTopHero>? heroes)
    {
        if (heroes == null || Profile == null) return;
        Profile.BattlePowerTopHeroes = heroes;
        int power = GetSumPower(heroes);
        if (power == HeroTotalPower) return;
        HeroTotalPower = power;
        DoChangedPower();
    }

    /// <summary>The marks that the server has accepted.</summary>
    public void SetInsignia(Insignia insignia)
    {
        var old = Profile?.Insignia;
        if (Profile != null && old != null) Profile.Insignia = insignia;
        if (_user != null) _user.ThumbnailMetaId = insignia.ThumbnailMetaId;
        if (old == null) return;
        if (old.ThumbnailMetaId != insignia.ThumbnailMetaId) DoChangedThumbnail();
        if (old.TitleMetaId != insignia.TitleMetaId) DoChangedTitle();
        if (old.FlagMetaId != insignia.FlagMetaId) DoChangedFlag();
        if (old.FrameMetaId != insignia.FrameMetaId) DoChangedFrame();
    }

    public bool ContainsUnlockedThumbnailMetaId(int metaId) => Profile?.Insignia?.UnlockedThumbnailMetaIds?.Contains(metaId) == true;

    public bool ContainsUnlockedTitleMetaId(int metaId) => Profile?.Insignia?.UnlockedTitleMetaIds?.Contains(metaId) == true;

    public bool ContainsUnlockedFlagMetaId(int metaId) => Profile?.Insignia?.UnlockedFlagMetaIds?.Contains(metaId) == true;

    public bool ContainsUnlockedFrameMetaId(int metaId) => Profile?.Insignia?.UnlockedFrameMetaIds?.Contains(metaId) == true;

    /// <summary>Whether the mark for which an item stands is open.</summary>
    public bool ContainsUnlockedTitleItemId(int itemId) => Tables.UserTitleRepository.GetByItemId(itemId) is { } title && ContainsUnlockedTitleMetaId(title.Id);

    /// <inheritdoc cref="ContainsUnlockedTitleItemId"/>
    public bool ContainsUnlockedFlagItemId(int itemId) => Tables.UserFlagRepository.GetByItemId(itemId) is { } flag && ContainsUnlockedFlagMetaId(flag.Id);

    /// <inheritdoc cref="ContainsUnlockedTitleItemId"/>
    public bool ContainsUnlockedFrameItemId(int itemId) => Tables.UserFrameRepository.GetByItemId(itemId) is { } frame && ContainsUnlockedFrameMetaId(frame.Id);

    /// <summary>The marks of a profile, or of the player's own.</summary>
    public UserInfoData GetUserInfoData(Profile? profile = null)
    {
        var insignia = (profile ?? Profile)?.Insignia ?? new Insignia();
        return new UserInfoData(
            Tables.UserThumbnailRepository.Get(insignia.ThumbnailMetaId),
            Tables.UserTitleRepository.Get(insignia.TitleMetaId),
            Tables.UserFlagRepository.Get(insignia.FlagMetaId),
            Tables.UserFrameRepository.Get(insignia.FrameMetaId));
    }

    /// <summary>The strongest heroes of a profile, or of the player's own.</summary>
    public List<UserPower> GetUserPowers(Profile? profile = null)
    {
        var powers = new List<UserPower>();
        foreach (var hero in (profile ?? Profile)?.BattlePowerTopHeroes ?? [])
            if (Tables.UnitRepository.Get(hero.UnitMetaId) is { } unit) powers.Add(new UserPower(unit.ResourceId, hero.CostumeMetaId, hero.BattlePower, unit.ColorType));
        return powers;
    }

    public static int GetSumUserTotalPower(List<UserPower> powers) => powers.Sum(static power => power.BattlePower);

    /// <summary>Opens the profile of another player.</summary>
    public void OnOtherUserInfoPopup(long userId, Action? done) => Network.Member.GetProfileAsync(userId, answer =>
    {
        if (answer.Profile is { } profile) Popups.OpenUserInfoPopup(profile);
        done?.Invoke();
    }, null);

    private static int GetSumPower(List<BattlePowerTopHero> heroes) => heroes.Sum(static hero => hero.BattlePower);

    private void SetInsigniaThumbnail(int thumbnailId)
    {
        if (Profile?.Insignia is { } insignia) insignia.ThumbnailMetaId = thumbnailId;
    }
}
