using Game.MetaTable;
using Game.Shell;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using QvMetaTable.Tables.Client;

namespace Game.Tests;

/// <summary>Every line of every story and lesson fits its box in every language.</summary>
public sealed class StoryTextTests(PackagedTables packaged) : IClassFixture<PackagedTables>, IDisposable
{
    private readonly MetaTableManager _tables = packaged.Manager;

    public void Dispose()
    {
        Font.Language = TextLanguage.English;
        FrameLoop.Reset();
    }

    [Fact]
    public void No_line_is_cut_off()
    {
        FrameLoop.Reset();
        ContentPackage.Open();
        var view = LayoutLibrary.Load("UI/Story/StoryView").Create();
        var lesson = LayoutLibrary.Load("Parts/Lesson/Talk").Create();
        var lines = _tables.StorySystemRepository.GetValues()
            .Where(static page => page.SpeechBubbleType != StorySystemData.TalkBoxType.None && !string.IsNullOrEmpty(page.ScriptBody))
            .Select(page => (Key: page.ScriptBody!, Box: TextIn(view, $"_talkBox{page.SpeechBubbleType}", "_txtBody")))
            .Concat(_tables.ScriptRepository.GetValues().Where(static row => row.Id!.StartsWith("tutorial_", StringComparison.Ordinal)).Select(row => (Key: row.Id!, Box: TextIn(lesson, "balloon", "_balloonText"))))
            .ToList();
        Assert.True(lines.Count > 200);

        var faults = new List<string>();
        foreach (var language in Enum.GetValues<LocalizeType>())
        {
            _tables.ScriptCustomRepository.LocalizeType = language;
            Font.Language = GameService.LettersOf(language);
            foreach (var (key, box) in lines)
            {
                box.Value = _tables.ScriptCustomRepository.GetString(key).Replace("{$PlayerName}", "Lamplighterrrrrr", StringComparison.Ordinal);
                var room = box.Transform.Size;
                (float usual, box.Size) = (box.Size, box.MinSize);
                var needed = box.Measure(room.X);
                box.Size = usual;
                if (needed.Y > room.Y + 1) faults.Add($"{language} {key}: {needed.Y} of {room.Y}");
            }
        }

        Assert.Equal("", string.Join('\n', faults));
    }

    private static Text TextIn(GameObject root, string box, string name)
    {
        var texts = new List<Text>();
        root.GetAllInChildren(texts);
        return texts.First(text => text.GameObject.Name == name && IsWithin(text.GameObject, box));
    }

    private static bool IsWithin(GameObject here, string box)
    {
        for (var above = here.Parent; above != null; above = above.Parent)
            if (above.Name == box) return true;
        return false;
    }
}
