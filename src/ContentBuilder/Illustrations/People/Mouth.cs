namespace ContentBuilder.Illustrations.People;

/// <summary>A mouth at rest. Gap: a laugh that lacks a tooth. Teeth: clenched. Fang: a grin with one. Sing: round. Heart: delighted. Tongue: hard at work.</summary>
internal enum Mouth { Smile, Grin, Laugh, Smirk, Shout, Cat, Wave, Yawn, Gap, Teeth, Fang, Sing, Heart, Tongue, Firm }
