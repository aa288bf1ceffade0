using Game.Data;
using Game.Settings;
using Game.Ui.Pages;
using QvApiModels.Achievement;
using QvApiModels.Member;
using QvEngine.Storage;
using QvMetaTable.Defines;
using static Game.Data.SortDropdownDataManager;
using static Game.Data.UserDataManager;

namespace Game.Tests.Data;

/// <summary>The player's own record, and the choices that the device keeps for each player.</summary>
public sealed class UserDataTest : DataTest
{
    private readonly List<string> _heard = [];

    private static UserDataManager User => Managers.User;

    [Fact]
    public void Only_real_changes_are_news()
    {
        // Nobody else listens to this one: a new level makes the game ask the server what has opened.
        var user = new UserDataManager { User = new User { Level = 1 } };
        Listen(user);
        user.SetLevel(5);
        user.SetLevel(5);
        user.SetLevel(4);
        user.SetNickname("Ember");
        user.SetNickname("Ember");
        user.SetExp(10);
        Assert.Equal(["level", "name", "exp"], _heard);

        user.User = new User { Level = 9, Nickname = "Ash" };
        user.SetLevel(9);
        Assert.Equal(3, _heard.Count);
    }

    [Fact]
    public void Marks_are_told_in_the_order_in_which_the_profile_shows_them()
    {
        User.SetProfile(new Profile { User = User.User, Insignia = new() { FrameMetaId = 1 } });
        Listen(User);
        User.SetInsignia(new() { ThumbnailMetaId = 3, TitleMetaId = 4, FrameMetaId = 1 });
        User.SetInsignia(new() { ThumbnailMetaId = 3, TitleMetaId = 4, FrameMetaId = 2 });
        Assert.Equal(["thumbnail", "title", "frame"], _heard);
        Assert.Equal(3, User.Profile!.User!.ThumbnailMetaId);
    }

    [Fact]
    public void A_new_title_waits_to_be_seen_also_after_a_restart()
    {
        User.AddProfileNewItem(NewItemType.UserTitle, 5);
        User.AddProfileNewItem(NewItemType.UserTitle, 5);
        Assert.Equal("""{"target":[{"Type":0,"MetaId":5},{"Type":0,"MetaId":5}]}""", Preferences.GetString($"UserProfileNewItem_{PlayerId}"));
        Restart();
        User.SetProfile(new Profile { User = User.User });
        Assert.True(User.ContainsProfileNewItem(NewItemType.UserTitle, 5));
        User.ClearProfileNewItem(NewItemType.UserTitle);
        User.SetProfile(new Profile { User = User.User });
        Assert.False(User.IsProfileNewItem(NewItemType.UserTitle));
    }

    [Fact]
    public void A_title_that_a_deed_has_won_is_new_once()
    {
        List<int> titles = [1];
        See();
        Assert.False(User.IsProfileNewItem(NewItemType.UserTitle));
        titles.Add(2);
        See();
        Assert.True(User.IsProfileNewItem(NewItemType.UserTitle));
        User.ClearProfileNewItem(NewItemType.UserTitle);
        Restart();
        See();
        Assert.False(User.IsProfileNewItem(NewItemType.UserTitle));

        void See() => User.SetProfile(new Profile { User = User.User, Insignia = new() { UnlockedTitleMetaIds = titles } });
    }

    [Theory]
    [InlineData(UserLogType.GuildWar, 3, null, null, "-")]
    [InlineData(UserLogType.Campaign, 0, null, null, "-")]
    [InlineData(UserLogType.LeagueWar, 12, null, "Gold", "골드 리그 (12승)")]
    [InlineData(UserLogType.LeagueWar, 12, null, "Champion", "챔피언 (12승)")]
    [InlineData(UserLogType.SkyIsland, 77, null, null, "77")]
    public void A_profile_says_what_was_achieved(UserLogType type, int? first, int? second, string? text, string expected)
    {
        var log = new UserLog { NumVal1 = first, NumVal2 = second, StrVal1 = text };
        var line = Assert.Single(User.GetGameLogDatas(new Profile { TypeToUserLog = new() { [type.ToString()] = log, ["Unheard"] = log } }));
        Assert.Contains(expected, line.StrValue, StringComparison.Ordinal);
    }

    [Fact]
    public void Lists_stay_sorted_as_the_player_likes()
    {
        var sort = Managers.SortDropdown;
        sort.SetHeroSortType(HeroSortType.Level, true);
        sort.SetHeroDescending(false, true);
        sort.SetInvenSortType(InvenSortType.Count, false);
        sort.SetDeckHeroSortType(PageId.Campaign, HeroSortType.Grade, true);
        Assert.Equal("Campaign_Grade", Preferences.GetString($"DeckHeroSortType_{PlayerId}_Campaign"));
        Preferences.SetString($"HelperSortType_{PlayerId}", "Charm");

        Restart();
        sort = Managers.SortDropdown;
        sort.OnInitialize();
        Assert.Equal((HeroSortType.Level, false, InvenSortType.ReceiveTime), (sort.GetHeroSortType(), sort.GetHeroSortDescending(), sort.GetInvenSortType()));
        Assert.Equal((HeroSortType.Grade, true, HelperSortType.Grade), (sort.GetDeckHeroSortType(PageId.Campaign), sort.GetDeckHeroDescending(PageId.Campaign), sort.GetHelperSortType()));
    }

    [Fact]
    public void Blocks_look_as_the_player_has_set_them()
    {
        Managers.SettingBlockDataManager.SaveDatas(new SettingBlockData { UseSymbol = true, RedDarknessRatio = 0.5f });
        Restart();
        Managers.SettingBlockDataManager.Initialize();
        var setting = Managers.SettingBlockDataManager.SettingBlockData;
        Assert.Equal((true, 0.5f, 1), (setting.UseSymbol, setting.RedDarknessRatio, setting.GreenDarknessRatio));
        Preferences.SetString($"BlockDarknessSetting_{PlayerId}", "{dark");
        Managers.SettingBlockDataManager.Initialize();
        Assert.False(Managers.SettingBlockDataManager.SettingBlockData.UseSymbol);
    }

    private void Listen(UserDataManager user)
    {
        user.ActionLevelup += () => _heard.Add("level");
        user.ActionNickname += () => _heard.Add("name");
        user.ActionExp += () => _heard.Add("exp");
        user.ActionThumbnail += () => _heard.Add("thumbnail");
        user.ActionTitle += () => _heard.Add("title");
        user.ActionFlag += () => _heard.Add("flag");
        user.ActionFrame += () => _heard.Add("frame");
    }
}
