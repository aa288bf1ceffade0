using System.Numerics;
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
    public void Whoever_is_the_portrait_stands_in_the_same_place_and_the_page_begins_at_its_top()
    {
        var portraits = Game.MetaTableManager.UserThumbnailRepository.GetValues();
        int hero = portraits.First(static row => row.ThumbnailType == ThumbnailType.Hero).Id, helper = portraits.First(static row => row.ThumbnailType == ThumbnailType.Helper).Id;
        List<(Vector2 Place, Vector2 Scale, float Offset)> seen = [];
        foreach (int portrait in new[] { hero, helper, hero })
        {
            Game.DataManager.User.Profile!.Insignia!.ThumbnailMetaId = portrait;
            PageExamples.All[PageId.UserSetup](Game);
            Step(5);
            var profile = Scenes.Find<UserInfo>()!;
            var (figure, scroll) = (profile.GameObject.GetInChildren<SkeletonGraphic>()!.Transform, profile.GameObject.GetInChildren<ScrollView>()!);
            seen.Add((figure.Position, figure.Scale, scroll.Offset.Y));
            scroll.Offset = new Vector2(0, 40);
            Game.PageManager.CurrentPage!.Close();
        }

        Assert.Equal([seen[0], seen[0], seen[0]], seen);
        Assert.Equal(0, seen[0].Offset);
    }
}
