using Game.Ui.Rows.Notices;
using QvApiModels.Notice;
using QvEngine.Layouts;

namespace Game.Tests.Ui;

public sealed class NoticeBannerTest : InterfaceTest
{
    [Fact]
    public void The_strip_in_town_goes_on_where_it_was_when_the_player_comes_back()
    {
        Bring(3);
        var town = LayoutLibrary.Read("<Group stretch=\"both\"><Include path=\"UI/OutGame/Lobby/NoticeBanner\" /></Group>").Create(Stage.GetPageView()!.GameObject);
        var banners = town.GetInChildren<BannerPager>()!;
        Step(2);
        banners.GoTo(2);

        town.SetActive(false);
        Bring(3);
        town.SetActive(true);
        Assert.Equal((3, 2), (banners.Count, banners.Current));

        town.SetActive(false);
        Bring(2);
        town.SetActive(true);
        Assert.Equal((2, 1), (banners.Count, banners.Current));
    }

    private static void Bring(int count) => Game.DataManager.Notice.SetBanners(
        [.. Enumerable.Range(1, count).Select(static id => new Banner { Id = id, BannerType = BannerType.Side, EndAt = long.MaxValue })]);
}
