using ContentBuilder.Atlases;
using ContentBuilder.Figures;
using ContentBuilder.Figures.Heroes;
using ContentBuilder.Scenes;
using ContentBuilder.Steps;

namespace ContentBuilder.Tests;

/// <summary>A picture is painted anew when its own painter changed, and only then.</summary>
public class CodeReachTests
{
    private static readonly ContentFolder Content = new(Path.Combine(Repository.FindRoot(), "content"));

    /// <summary>Whoever adds or changes a hero, an icon or a tree waits for its own pictures only.</summary>
    [Theory]
    [InlineData("Host/event/event_bg_fair", "Barley", true)]
    [InlineData("Host/event/event_bg_fair", "Leo", false)]
    [InlineData("picture/tale_102", "Pip", true)]
    [InlineData("picture/field_meadow", "Pip", false)]
    [InlineData("figure u005_nyx_sd_normal_SkeletonData", "Pip", false)]
    [InlineData("Video/prologue.webm", "Pepper", true)]
    [InlineData("Video/prologue.webm", "Leo", false)]
    [InlineData("picture/field_meadow", "oak", true)]
    [InlineData("picture/field_meadow", "wreck", false)]
    [InlineData("Host/packageshop/packageshop_page_starter", "choice_hero_4", true)]
    [InlineData("Host/packageshop/packageshop_page_starter", "fish", false)]
    public void A_job_leads_only_to_what_it_shows(string name, string shown, bool shows)
    {
        var job = new IStep[] { new FilmStep(), new FigureStep(), new PictureStep(), new DownloadStep() }.SelectMany(static step => step.Plan(Content)).Single(job => job.Name == name);
        Assert.Equal(shows, CodeReach.Shows(job.Make, shown));
        Assert.False(CodeReach.Leads(job.Make, typeof(Roster).GetField(nameof(Roster.All))!));
    }

    [Theory]
    [InlineData("picture/bg_chapter_001_01", typeof(MeadowMap), true)]
    [InlineData("picture/bg_chapter_001_01", typeof(MineMap), false)]
    [InlineData("picture/guild_house", typeof(FigureBook), false)]
    [InlineData("atlas/board", typeof(BoardSprites), true)]
    [InlineData("atlas/board", typeof(UnitSprites), false)]
    [InlineData("atlas/ui", typeof(UiSprites), true)]
    public void A_job_leads_to_its_painters_alone(string name, Type painter, bool leads)
    {
        var job = new IStep[] { new AtlasStep(), new PictureStep() }.SelectMany(step => step.Plan(Content)).Single(job => job.Name == name);
        var methods = painter.GetMethods(System.Reflection.BindingFlags.Static | System.Reflection.BindingFlags.Public | System.Reflection.BindingFlags.NonPublic | System.Reflection.BindingFlags.DeclaredOnly);
        Assert.Equal(leads, methods.Any(method => CodeReach.Leads(job.Make, method)));
    }

    [Fact]
    public void What_a_painter_was_given_counts_as_its_code_does()
    {
        Assert.Equal(Stamp(1, "red"), Stamp(1, "red"));
        Assert.NotEqual(Stamp(1, "red"), Stamp(2, "red"));
        Assert.NotEqual(Stamp(1, "red"), Stamp(1, "blue"));
        Assert.Equal(CodeReach.Stamp("/here/a.txt", [], "/here"), CodeReach.Stamp("/there/a.txt", [], "/there"));   // a moved checkout

        static string Stamp(int size, string color) => CodeReach.Stamp(() => color + size, [], "/here");
    }
}
