using Game.MetaTable;
using Game.Services.Assets;
using Game.Stories.Lessons;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Maps;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Tests;

/// <summary>The scripts of all lessons, as far as they can be judged without playing them.</summary>
public sealed class LessonTests(PackagedTables packaged) : IClassFixture<PackagedTables>
{
    private const float LetterSeconds = 0.03f, TapSeconds = 0.8f, Longest = 20;

    private readonly MetaTableManager _tables = packaged.Manager;

    [Fact]
    public void Lessons_are_short_and_name_what_there_is()
    {
        QvEngine.Storage.PlayerFiles.Use(null);
        Game.Shell.ContentPackage.Open();
        var faults = new List<string>();
        foreach (string name in (string[])[.. _tables.IngameTutorialRepository.GetValues().Select(row => "Ingame/" + row.Path), "Prologue/tutorial_stage_001", "Prologue/tutorial_stage_002"])
        {
            var steps = ResourceManager.LoadData<InGameTutorialScript>("Tutorials/" + name)?.Datas ?? [];
            if (steps.Count == 0) faults.Add($"{name} is empty or cannot be read");
            Check(name, [.. steps.Where(step => step.Function == eFunction.Talk).Select(step => step.TalkData)], steps.Count, steps.Sum(step => step.WaitTime));
        }

        foreach (var row in _tables.OutgameTutorialRepository.GetValues())
        {
            var steps = ResourceManager.LoadData<OutGameTutorialScript>("Tutorials/Outgame/" + row.Path)?.Datas ?? [];
            if (steps.Count == 0) faults.Add($"{row.Path} is empty or cannot be read");
            Check(row.Path!, [.. steps.Where(step => step.Function == eFunction.Talk).Select(step => step.TalkData)], steps.Count, steps.Sum(step => step.Delay));
            foreach (var mask in steps.SelectMany(step => step.MaskDatas))
                if (!Enum.TryParse<PageId>(mask.Str(1), out _) || !Enum.TryParse<PopupId>(mask.Str(2), out _)) faults.Add($"{row.Path} waits for {mask.Str(1)} {mask.Str(2)}");
            foreach (var step in steps.Where(step => step.Function == eFunction.Story))
                if (_tables.StorySystemCustomRepository.Get(step.StoryData.StoryGroupId) == null) faults.Add($"{row.Path} tells story {step.StoryData.StoryGroupId}");
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));

        void Check(string name, List<InGameTalkData> lines, int steps, float pauses)
        {
            foreach (var line in lines)
                if (_tables.NpcSpineViewRepository.Get(line.NpcId) == null || _tables.ScriptCustomRepository.GetString(line.ScriptId) == line.ScriptId)
                    faults.Add($"{name}: nobody says {line.NpcId} {line.ScriptId}");
            foreach (var language in Enum.GetValues<LocalizeType>())
            {
                _tables.ScriptCustomRepository.LocalizeType = language;
                float seconds = (lines.Sum(line => _tables.ScriptCustomRepository.GetString(line.ScriptId).Length) * LetterSeconds) + (steps * TapSeconds) + pauses;
                if (seconds > Longest) faults.Add($"{name} takes {seconds} seconds in {language}");
            }
        }
    }

    [Fact]
    public void Lessons_light_the_new_block_where_it_lies_and_no_board_has_it_before()
    {
        QvEngine.Storage.PlayerFiles.Use(null);
        Game.Shell.ContentPackage.Open();
        int lit = 0;
        var explained = new Dictionary<BlockTypeExt, int>();
        var faults = new List<string>();
        foreach (var row in _tables.IngameTutorialRepository.GetValues())
        {
            var looks = ResourceManager.LoadData<InGameTutorialScript>("Tutorials/Ingame/" + row.Path)!.Datas
                .SelectMany(static step => step.MaskDatas).Where(static mask => mask.Type == eMaskType.Block && mask.Int(2) == 0).ToList();
            if (looks.Count == 0) continue;
            var lessonStage = _tables.CampaignRepository.GetOrThrow(row.EnterStageId);
            if (string.IsNullOrEmpty(lessonStage.MapAsset))
            {
                faults.Add($"{row.Path}: {lessonStage.StageNum} has no map, and so another board each time");
                continue;
            }

            var (asset, map) = BoardOf(lessonStage);
            lit += looks.Count;
            foreach (var mask in looks)
            {
                var block = map.Blocks.FirstOrDefault(block => block.X == mask.Int(0) && block.Y == mask.Int(1) && (block.ExtType != BlockTypeExt.Normal || block.HasCoveredType));
                if (block == null) faults.Add($"{row.Path}: {asset} has nothing new at {mask.Int(0)}, {mask.Int(1)}");
                else if (block.ExtType != BlockTypeExt.Normal) explained.TryAdd(block.ExtType, row.EnterStageId);
            }
        }

        foreach (var stage in _tables.CampaignRepository.GetValues().Where(static stage => !string.IsNullOrEmpty(stage.MapAsset)))
        {
            var (asset, map) = BoardOf(stage);
            faults.AddRange(map.Blocks.Concat(map.RepeatBlockList ?? []).Select(static block => block.ExtType).Distinct()
                .Where(kind => explained.TryGetValue(kind, out int lesson) && stage.Id < lesson)
                .Select(kind => $"{stage.StageNum}: {asset} has {kind} before the lesson about it"));
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
        Assert.True(lit > 20);

        static (string Asset, PuzzleMapData Map) BoardOf(CampaignData stage) =>
            (stage.MapAsset!, ResourceManager.LoadResource<PuzzleMapData>("MapData/" + stage.MapAsset, ResourceManager.Bundle.mapdata)!);
    }
}
