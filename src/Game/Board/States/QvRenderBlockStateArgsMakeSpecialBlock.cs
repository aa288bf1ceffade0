using Game.Board.Blocks;

namespace Game.Board.States;

/// <summary>The block that becomes the special one, and what it becomes.</summary>
internal readonly record struct QvRenderBlockStateArgsMakeSpecialBlock(QvRenderBlock Target, BlockLook Special, float DirectStartDelayTime, float MoveDurationTime);
