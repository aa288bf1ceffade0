using Game.Stories.Lessons;
using QvEngine;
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
}
