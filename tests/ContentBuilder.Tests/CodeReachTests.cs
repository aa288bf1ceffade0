using ContentBuilder.Atlases;
using ContentBuilder.Figures;
using ContentBuilder.Scenes;
using ContentBuilder.Steps;

namespace ContentBuilder.Tests;

/// <summary>A picture is painted anew when its own painter changed, and only then.</summary>
public class CodeReachTests
{
    [Theory]
    [InlineData("picture/bg_chapter_001_01", typeof(MeadowMap), true)]
    [InlineData("picture/bg_chapter_001_01", typeof(MineMap), false)]
    [InlineData("picture/guild_house", typeof(FigureBook), false)]
    [InlineData("atlas/board", typeof(BoardSprites), true)]
    [InlineData("atlas/board", typeof(UnitSprites), false)]
    [InlineData("atlas/ui", typeof(UiSprites), true)]
    public void A_job_leads_to_its_painters_alone(string name, Type painter, bool leads)
    {
        var content = new ContentFolder(Path.Combine(Repository.FindRoot(), "content"));
        var job = new IStep[] { new AtlasStep(), new PictureStep() }.SelectMany(step => step.Plan(content)).Single(job => job.Name == name);
        var methods = painter.GetMethods(System.Reflection.BindingFlags.Static | System.Reflection.BindingFlags.Public | System.Reflection.BindingFlags.NonPublic | System.Reflection.BindingFlags.DeclaredOnly);
        Assert.Equal(leads, methods.Any(method => CodeReach.Leads(job.Make, method)));
    }

    [Fact]
    public void What_a_painter_was_given_counts_as_its_code_does()
    {
        Assert.Equal(Stamp(1, "red"), Stamp(1, "red"));
        Assert.NotEqual(Stamp(1, "red"), Stamp(2, "red"));
        Assert.NotEqual(Stamp(1, "red"), Stamp(1, "blue"));

        static string Stamp(int size, string color) => CodeReach.Stamp(() => color + size, []);
    }
}
