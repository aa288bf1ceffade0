using System.Numerics;
using Game.Features.Options;
using Game.Features.Players;
using Game.Ui.Pages;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using Showings.Interface;

namespace Game.Tests.Ui;

public sealed class ProfileTest : InterfaceTest
{
    [Fact]
    public void Whoever_is_the_portrait_stands_in_the_same_place()
    {
        var portraits = Game.MetaTableManager.UserThumbnailRepository.GetValues();
        int hero = portraits.First(static row => row.ThumbnailType == ThumbnailType.Hero).Id, helper = portraits.First(static row => row.ThumbnailType == ThumbnailType.Helper).Id;
        List<(Vector2 Place, Vector2 Scale)> seen = [];
        foreach (int portrait in new[] { hero, helper, hero })
        {
            Game.DataManager.User.Profile!.Insignia!.ThumbnailMetaId = portrait;
            PageExamples.All[PageId.UserSetup](Game);
            Step(5);
            var figure = Scenes.Find<UserInfo>()!.GameObject.GetInChildren<SkeletonGraphic>()!.Transform;
            seen.Add((figure.Position, figure.Scale));
            Game.PageManager.CurrentPage!.Close();
        }

        Assert.Equal([seen[0], seen[0], seen[0]], seen);
    }

    [Fact]
    public void The_settings_begin_at_their_top_wherever_they_were_left()
    {
        for (int time = 0; time < 2; time++)
        {
            PageExamples.All[PageId.Setting](Game);
            Step(5);
            var scroll = Scenes.Find<SettingPage>()!.GameObject.GetInChildren<ScrollView>()!;
            Assert.Equal(0, scroll.Offset.Y);
            scroll.Offset = new Vector2(0, 40);
            Step(1);
            Assert.Equal(40, scroll.Offset.Y);
            Game.PageManager.CurrentPage!.Close();
        }
    }
}
