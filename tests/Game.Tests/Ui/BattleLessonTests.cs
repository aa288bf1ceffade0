using Game.Stories.Lessons;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Layouts;

namespace Game.Tests.Ui;

public sealed class BattleLessonTests : InterfaceTest
{
    /// <summary>There is no helper here to point at.</summary>
    [Theory]
    [InlineData(eFunction.Talk)]
    [InlineData(eFunction.Mask)]
    public void After_a_step_that_is_passed_over_the_next_words_are_seen(eFunction passed)
    {
        var lesson = LayoutLibrary.Load("BuiltIn/UI/Tutorial/InGameTutorialPlayer").Create<InGameTutorialPlayer>(new GameObject("Lesson", Stage.GameObject));
        lesson.Play("lesson", [new() { Function = passed, MaskDatas = [new() { Type = eMaskType.Helper }] }, new() { Function = eFunction.Talk }], static _ => { });
        Assert.True(lesson.GameObject.GetInChildren<TutorialTalk>() is { GameObject.ActiveSelf: true });
    }

    /// <summary>Begun anew in every frame, the fading would never come to its end.</summary>
    [Fact]
    public void Whoever_has_said_everything_closes_their_mouth()
    {
        const int Mouth = 2;
        var talk = LayoutLibrary.Load("Parts/Lesson/Talk").Create<TutorialTalk>(Stage.GameObject);
        talk.Show(new() { NpcId = Game.MetaTableManager.NpcSpineViewRepository.GetValues()[0].Id }, eSpinePos.Bottom);
        var figure = talk.GameObject.GetInChildren<SkeletonGraphic>()!;
        Assert.NotNull(figure.Current(Mouth));
        talk.Complete();
        Step(30);
        Assert.Null(figure.Current(Mouth));
    }
}
