using QvEngine;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Widgets;
using Showings;

namespace Game.Tests;

/// <summary>Plays the player's part by what stands on the screen.</summary>
public class RehearsalTests : PackageTest
{
    [Fact]
    public void A_rehearsal_writes_drags_and_taps_what_has_a_name_or_says_a_text()
    {
        Assert.True(Showing.TryOpen("Gallery/Buttons", out _));
        var field = Scenes.Find<InputField>()!;
        var slider = Scenes.Find<Slider>()!;
        float before = slider.Value;
        Rehearse($"0 tap {field.Placeholder}", "0.3 type 안녕 you", $"1 drag {slider.GameObject.Name} left 300");
        Assert.Equal("안녕 you", field.Value);
        Assert.True(slider.Value < before);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_cover_hides_what_lies_below_it_and_the_second_of_two_is_asked_for_by_its_number()
    {
        var tapped = new List<string>();
        Key("Row", "Buy", "3 <b>gems</b>", 200);
        Key("Row", "Buy", "30 gems", 0);
        var cover = new GameObject("Cover");
        (cover.Transform.Size, cover.Transform.Position) = (new(300, 60), new(0, -200));
        Key("Under", "Sell", "40 gems", -200);
        cover.Add<TouchArea>();
        cover.MoveToFront();

        Rehearse("0 tap Buy#2", "0.3 tap Row/Buy", "0.6 tap 30 GEMS", "0.9 tap 3 g...", "1.2 tap Sell");
        Assert.Equal(["30 gems", "3 <b>gems</b>", "30 gems", "3 <b>gems</b>"], tapped);
        Assert.Contains("Cover", Assert.Single(Errors), StringComparison.Ordinal);

        void Key(string row, string name, string says, float y)
        {
            var key = new GameObject(name, new GameObject(row));
            (key.Transform.Size, key.Transform.Position) = (new(200, 60), new(0, y));
            key.Add<TouchArea>();
            key.Add<TouchTrigger>().Add(TriggerKind.Click, _ => tapped.Add(says));

            // Beside the key, not below it: the touch goes through the text.
            var label = new GameObject(says, key.Parent);
            label.Transform.Position = key.Transform.Position;
            label.Add<Text>().Value = says;
        }
    }

    [Theory]
    [InlineData("1 drag")]
    [InlineData("1 drag List sideways 3")]
    [InlineData("1 swipe 3,2")]
    [InlineData("soon tap Play")]
    [InlineData("1 key Nonsense")]
    public void What_no_player_can_do_is_refused(string text) => Assert.Null(Cue.Parse(text));

    private static void Rehearse(params string[] cues)
    {
        Step(2);
        Rehearsal.Begin(cues.Select(static cue => Cue.Parse(cue)!));
        Step(330);
    }
}
